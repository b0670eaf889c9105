import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { textField } from '#/ui/Form/fields';
import type { Form } from '#/ui/Form/useForm';
import { Input } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import {
  addressDescFilledEventForFirebase,
  apartmentNoFilledEventForFirebase,
  buildingNameFilledEventForFirebase,
  commonFunctionForAddress,
  flatNoFilledEventForFirebase,
  insiderStreetFilled,
  streetFilledEventForFirebase,
} from '../formEvents';
import type { AddressFormValues } from '../rules/addressForm';
import { fieldMarks } from './fieldMarks';
import { PlacePickers } from './PlacePickers';
import { useFieldReport } from './useFieldReport';
import { useFields } from './useFields';

interface DeliveryToAddressFormProps {
  form: Form<AddressFormValues>;
  /** The place stays what the pin says. */
  isEdit?: boolean;
  /** Called with the height in the page at which something is to be mended. */
  onScrollTo: (y: number) => void;
}

/** From top to bottom, with what is picked from lists. */
const PLACES = ['city', 'district', 'neighbourhood'] as const;
const FIELDS = [
  'name',
  ...PLACES,
  'street',
  'buildingNumber',
  'floorNumber',
  'flatNumber',
  'description',
  'telephone',
] as const;

/** Those that are looked through for the first empty one. */
const CHECKED = [
  'name',
  'street',
  'buildingNumber',
  'flatNumber',
  'description',
  'telephone',
] as const;

/** What stays in sight above the field that is to be mended. */
const ABOVE = 24;

type TextName = (typeof CHECKED)[number] | 'buildingName' | 'floorNumber';

export function DeliveryToAddressForm({
  form,
  isEdit = false,
  onScrollTo,
}: DeliveryToAddressFormProps) {
  const translate = useTranslate();
  const { isComeOut, countryCode, countryShortCode } = form.values;
  const report = useFieldReport(isComeOut);
  const { topOf, keepTopOf, focus, refOf } = useFields<(typeof FIELDS)[number] | TextName>();

  useOnOpen(() => report(commonFunctionForAddress));

  const focusFirstEmptyField = () => {
    const optional = isComeOut ? ['street', 'buildingNumber', 'flatNumber'] : ['description'];
    const empty = CHECKED.find((name) => !form.values[name].trim());
    if (empty && !optional.includes(empty)) focus(empty);
  };
  // Every try to save touches the fields anew.
  useOnChange(form.touched, () => {
    const isTried = Object.keys(form.touched).length > 0;
    const toMend = isTried ? FIELDS.find((name) => form.errors[name]) : undefined;
    if (!toMend) return focusFirstEmptyField();
    focus(toMend);
    // Its message, too, has to be in sight.
    onScrollTo(Math.max(topOf(toMend) - ABOVE, 0));
  });

  const field = (name: TextName) => ({
    ref: refOf(name),
    ...textField(form, name),
    ...fieldMarks(form, name),
  });

  return (
    <>
      <View {...keepTopOf('name')}>
        <Input {...field('name')} label={translate('addressAddForm.input.title')} isRequired />
      </View>
      <PlacePickers form={form} disabled={isEdit} {...keepTopOf(...PLACES)} />
      <View {...keepTopOf('street')}>
        <Input
          {...field('street')}
          label={translate('addressAddForm.input.street')}
          isRequired={!isComeOut}
          onChangeText={(street) => {
            form.set({ street });
            report(streetFilledEventForFirebase);
          }}
          onBlur={() => insiderStreetFilled(form.values.street)}
        />
      </View>
      {!isComeOut && (
        <>
          <Input
            {...field('buildingName')}
            label={translate('addressAddForm.input.buildingName')}
            onChangeText={(buildingName) => {
              form.set({ buildingName });
              report(buildingNameFilledEventForFirebase);
            }}
          />
          <View style={styles.row} {...keepTopOf('buildingNumber', 'floorNumber', 'flatNumber')}>
            <Input
              {...field('buildingNumber')}
              label={translate('addressAddForm.input.building')}
              isRequired
              viewStyle={styles.building}
              onBlur={() => report(apartmentNoFilledEventForFirebase)}
            />
            <Input
              {...field('floorNumber')}
              label={translate('addressAddForm.input.floor')}
              viewStyle={styles.floor}
            />
            <Input
              {...field('flatNumber')}
              label={translate('addressAddForm.input.apartment')}
              isRequired
              viewStyle={styles.flat}
              onBlur={() => report(flatNoFilledEventForFirebase)}
            />
          </View>
        </>
      )}
      <View {...keepTopOf('description')}>
        <Input
          {...field('description')}
          label={translate('addressAddForm.input.addressDefinition')}
          isRequired={isComeOut}
          onBlur={() => report(addressDescFilledEventForFirebase)}
        />
      </View>
      <View {...keepTopOf('telephone')}>
        <PhoneNumberInput
          {...field('telephone')}
          label={translate('addressAddForm.input.phone')}
          isRequired
          countryCode={countryCode}
          countryShortCode={countryShortCode}
          onChangeCountry={(callingCode, code) => {
            // What the field says at first stands in the form: nobody has entered it.
            if (code === countryShortCode) return;
            form.set({ countryCode: callingCode, countryShortCode: code });
          }}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // On the narrowest phones the labels don't fit beside each other.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    columnGap: 8,
    rowGap: 16,
  },
  building: { flexGrow: 1, flexBasis: 106 },
  floor: { flexGrow: 1, flexBasis: 84 },
  flat: { flexGrow: 1, flexBasis: 112 },
});
