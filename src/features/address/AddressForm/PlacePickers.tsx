import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { DropdownInput } from '#/ui/Dropdown/DropdownInput';
import type { Form } from '#/ui/Form/useForm';

import {
  type City,
  useGetCityQuery,
  useGetDistrictsQuery,
  useGetNeightbourhoodQuery,
} from '../data/cities';
import {
  citySelectedEventForFirebase,
  districtSelectedEventForFirebase,
  insiderCitySelected,
  insiderDistrictSelected,
  insiderNeighborhoodSelected,
  neighborhoodSelectedEventForFirebase,
} from '../formEvents';
import { type AddressFormValues, NOT_CHOSEN } from '../rules/addressForm';
import { fieldMarks } from './fieldMarks';
import { type PlaceRows, placeRows } from './placeRows';
import { useFieldReport } from './useFieldReport';

interface PlacePickersProps {
  form: Form<AddressFormValues>;
  disabled: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** City, county and neighbourhood. Another one empties those that lie in it. */
export function PlacePickers({ form, disabled, onLayout }: PlacePickersProps) {
  const translate = useTranslate();
  const { cityId, districtId, neighbourhoodId, isComeOut } = form.values;
  const report = useFieldReport(isComeOut);
  const cities = useGetCityQuery();
  const districts = useGetDistrictsQuery(cityId);
  const neighbourhoods = useGetNeightbourhoodQuery(districtId);

  const noNeighbourhood = { neighbourhood: '', neighbourhoodId: NOT_CHOSEN };

  const onChangeCity = (city: string, id: number) => {
    report(citySelectedEventForFirebase);
    insiderCitySelected(city);
    form.set({ city, cityId: id, district: '', districtId: NOT_CHOSEN, ...noNeighbourhood });
  };
  const onChangeDistrict = (district: string, id: number) => {
    report(districtSelectedEventForFirebase);
    insiderDistrictSelected(district);
    form.set({ district, districtId: id, ...noNeighbourhood });
  };
  const onChangeNeighbourhood = (neighbourhood: string, id: number) => {
    report(neighborhoodSelectedEventForFirebase);
    insiderNeighborhoodSelected(neighbourhood);
    form.set({ neighbourhood, neighbourhoodId: id });
  };

  const picker = (
    name: 'city' | 'district' | 'neighbourhood',
    id: number | undefined,
    { data, load }: PlaceRows,
    onChange: (name: string, code: number) => void,
  ) => ({
    value: form.values[name],
    isError: fieldMarks(form, name).isError,
    isRequired: true,
    disabled,
    data,
    load,
    initialIndex: data.findIndex(({ value }) => value === id),
    onSelected: (_index: number, row?: { title: string; value: number }) =>
      row && onChange(row.title, row.value),
  });

  return (
    <View style={styles.places} onLayout={onLayout}>
      <View style={styles.row}>
        <DropdownInput
          {...picker('city', cityId, placeRows(cities, byCode), onChangeCity)}
          label={translate('addressAddForm.input.city')}
          numberOfLines={1}
          viewStyle={styles.half}
        />
        <DropdownInput
          {...picker('district', districtId, placeRows(districts, byCode), onChangeDistrict)}
          label={translate('addressAddForm.input.district')}
          numberOfLines={1}
          viewStyle={styles.half}
        />
      </View>
      <DropdownInput
        {...picker(
          'neighbourhood',
          neighbourhoodId,
          placeRows(neighbourhoods, ({ name, externalNeighbourhoodId }) => ({
            title: name,
            value: Number(externalNeighbourhoodId),
          })),
          onChangeNeighbourhood,
        )}
        label={translate('addressAddForm.input.neighborhood')}
      />
    </View>
  );
}

// Some lists write their codes as texts.
const byCode = ({ name, uavt }: City) => ({ title: name, value: Number(uavt) });

const styles = StyleSheet.create({
  places: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
