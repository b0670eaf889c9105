import { useTranslate } from '#/i18n/translate';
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
      button={{
        text: translate('signup.buttonText'),
        disabled: !hasCity,
        onPress: onPressContinue,
      }}
    >
      <DropdownInput
        {...field(city, selectedCityIndex, onChangeCity)}
        label={translate('addressAddForm.input.city')}
        numberOfLines={1}
      />
      <DropdownInput
        {...field(district, selectedDistrictIndex, onChangeDistrict)}
        label={translate('addressAddForm.input.district')}
        numberOfLines={1}
        disabled={!hasCity}
      />
      <DropdownInput
        {...field(neighborhood, selectedNeighborhoodIndex, onChangeNeighborhood)}
        label={translate('addressAddForm.input.neighborhood')}
        disabled={selectedDistrictIndex < 0}
      />
    </FormPage>
  );
}

const field = (places: PlaceRows, index: number, onChange: (index: number) => void) => ({
  ...places,
  value: places.data[index]?.title,
  initialIndex: index,
  onSelected: (chosen: number, row?: unknown) => {
    if (row) onChange(chosen);
  },
});
