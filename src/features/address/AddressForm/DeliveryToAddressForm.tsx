import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { textField } from '#/ui/Form/fields';
import type { Form } from '#/ui/Form/useForm';
import { Input, type InputHandle } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';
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
import { useFieldTops } from './useFieldTops';

interface DeliveryToAddressFormProps {
  form: Form<AddressFormValues>;
  /** The place stays what the pin says. */
  isEdit?: boolean;
  /** Called with the height in the page at which something is to be mended. */
  onScrollTo: (y: number) => void;
}

/** The fields that are looked through for the first empty one. */
const CHECKED = [
  'name',
  'street',
  'buildingNumber',
  'flatNumber',
  'description',
  'telephone',
] as const;
type Checked = (typeof CHECKED)[number];

/** From top to bottom, with what is picked from lists. */
const PLACES = ['city', 'district', 'neighbourhood'] as const;
const TO_MEND = [
  'name',
  ...PLACES,
  'street',
  'buildingNumber',
  'floorNumber',
  'flatNumber',
  'description',
  'telephone',
] as const;
type ToMend = (typeof TO_MEND)[number];
const isPlace = (name: ToMend): name is (typeof PLACES)[number] =>
  PLACES.some((place) => place === name);

/** What stays in sight above the field that is to be mended. */
const ABOVE = 24;

const OF_BUILDINGS: Checked[] = ['street', 'buildingNumber', 'flatNumber'];

type TextName = Checked | 'buildingName' | 'floorNumber';

export function DeliveryToAddressForm({
  form,
  isEdit = false,
  onScrollTo,
}: DeliveryToAddressFormProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const nameField = useRef<InputHandle>(null);
  const streetField = useRef<InputHandle>(null);
  const buildingNumberField = useRef<InputHandle>(null);
  const floorNumberField = useRef<InputHandle>(null);
  const flatNumberField = useRef<InputHandle>(null);
  const descriptionField = useRef<InputHandle>(null);
  const telephoneField = useRef<InputHandle>(null);
  const { isComeOut, countryCode, countryShortCode } = form.values;

  useOnOpen(() => commonFunctionForAddress(merchant, isLoggedIn, isComeOut));

  const { topOf, keepTopOf } = useFieldTops<ToMend>();
  const fields = {
    name: nameField,
    street: streetField,
    buildingNumber: buildingNumberField,
    floorNumber: floorNumberField,
    flatNumber: flatNumberField,
    description: descriptionField,
    telephone: telephoneField,
  };

  const focusFirstEmptyField = () => {
    const empty = CHECKED.find((name) => !form.values[name].trim());
    const isWanted =
      empty === 'description' ? isComeOut : !(isComeOut && empty && OF_BUILDINGS.includes(empty));
    if (empty && isWanted) fields[empty].current?.focus();
  };
  const leadToTrouble = useEffectEvent(() => {
    const isTried = Object.keys(form.touched).length > 0;
    const toMend = isTried ? TO_MEND.find((name) => form.errors[name]) : undefined;
    if (!toMend) return focusFirstEmptyField();
    if (!isPlace(toMend)) fields[toMend].current?.focus();
    // Its message, too, has to be in sight.
    onScrollTo(Math.max(topOf(toMend) - ABOVE, 0));
  });
  // Every try to save touches the fields anew.
  useEffect(() => leadToTrouble(), [form.touched]);

  const field = (name: TextName) => ({
    ...textField(form, name),
    ...fieldMarks(form, name),
  });

  const change = (name: TextName, text: string, report: () => void) => {
    form.set({ [name]: text });
    report();
  };

  return (
    <>
      <View {...keepTopOf('name')}>
        <Input
          ref={nameField}
          {...field('name')}
          label={translate('addressAddForm.input.title')}
          isRequired
        />
      </View>
      <PlacePickers form={form} disabled={isEdit} {...keepTopOf(...PLACES)} />
      <View {...keepTopOf('street')}>
        <Input
          ref={streetField}
          {...field('street')}
          label={translate('addressAddForm.input.street')}
          isRequired={!isComeOut}
          onChangeText={(text) =>
            change('street', text, () =>
              streetFilledEventForFirebase(merchant, isLoggedIn, isComeOut),
            )
          }
          onBlur={() => insiderStreetFilled(form.values.street)}
        />
      </View>
      {!isComeOut && (
        <>
          <Input
            {...field('buildingName')}
            label={translate('addressAddForm.input.buildingName')}
            onChangeText={(text) =>
              change('buildingName', text, () =>
                buildingNameFilledEventForFirebase(merchant, isLoggedIn),
              )
            }
          />
          <View style={styles.row} {...keepTopOf('buildingNumber', 'floorNumber', 'flatNumber')}>
            <Input
              ref={buildingNumberField}
              {...field('buildingNumber')}
              label={translate('addressAddForm.input.building')}
              isRequired
              viewStyle={styles.building}
              onBlur={() => apartmentNoFilledEventForFirebase(merchant, isLoggedIn, isComeOut)}
            />
            <Input
              ref={floorNumberField}
              {...field('floorNumber')}
              label={translate('addressAddForm.input.floor')}
              viewStyle={styles.floor}
            />
            <Input
              ref={flatNumberField}
              {...field('flatNumber')}
              label={translate('addressAddForm.input.apartment')}
              isRequired
              viewStyle={styles.flat}
              onBlur={() => flatNoFilledEventForFirebase(merchant, isLoggedIn, isComeOut)}
            />
          </View>
        </>
      )}
      <View {...keepTopOf('description')}>
        <Input
          ref={descriptionField}
          {...field('description')}
          label={translate('addressAddForm.input.addressDefinition')}
          isRequired={isComeOut}
          onBlur={() => addressDescFilledEventForFirebase(merchant, isLoggedIn, isComeOut)}
        />
      </View>
      <View {...keepTopOf('telephone')}>
        <PhoneNumberInput
          ref={telephoneField}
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
