import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { DropdownInput } from '#/ui/Dropdown/DropdownInput';
import { FormPage } from '#/ui/Form/FormPage';

import type { PlaceRows } from '../AddressForm/placeRows';

interface SelectLocationFromFormViewProps {
  city: PlaceRows;
  district: PlaceRows;
  neighborhood: PlaceRows;
  /** -1 while nothing is chosen, as the other two. */
  selectedCityIndex: number;
  selectedDistrictIndex: number;
  selectedNeighborhoodIndex: number;
  onChangeCity: (index: number) => void;
  onChangeDistrict: (index: number) => void;
  onChangeNeighborhood: (index: number) => void;
  onPressContinue: () => void;
}

export function SelectLocationFromFormView({
  city,
  district,
  neighborhood,
  selectedCityIndex,
  selectedDistrictIndex,
  selectedNeighborhoodIndex,
  onChangeCity,
  onChangeDistrict,
  onChangeNeighborhood,
  onPressContinue,
}: SelectLocationFromFormViewProps) {
  const translate = useTranslate();
  const hasCity = selectedCityIndex >= 0;
  return (
    <FormPage
      footer={
        <Button
          size="large"
          text={translate('signup.buttonText')}
          disabled={!hasCity}
          onPress={onPressContinue}
        />
      }
    >
      <DropdownInput
        label={translate('addressAddForm.input.city')}
        numberOfLines={1}
        {...city}
        value={city.data[selectedCityIndex]?.title}
        initialIndex={selectedCityIndex}
        onSelected={(index, row) => row && onChangeCity(index)}
      />
      <DropdownInput
        label={translate('addressAddForm.input.district')}
        numberOfLines={1}
        {...district}
        value={district.data[selectedDistrictIndex]?.title}
        initialIndex={selectedDistrictIndex}
        onSelected={(index, row) => row && onChangeDistrict(index)}
        disabled={!hasCity}
      />
      <DropdownInput
        label={translate('addressAddForm.input.neighborhood')}
        {...neighborhood}
        value={neighborhood.data[selectedNeighborhoodIndex]?.title}
        initialIndex={selectedNeighborhoodIndex}
        onSelected={(index, row) => row && onChangeNeighborhood(index)}
        disabled={selectedDistrictIndex < 0}
      />
    </FormPage>
  );
}
