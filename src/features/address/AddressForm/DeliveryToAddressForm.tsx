import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { textField } from '#/ui/Form/fields';
import type { Form } from '#/ui/Form/useForm';
import { Input, type InputHandle } from '#/ui/Input/Input';
import { PhoneNumberInput } from '#/ui/PhoneInput/PhoneNumberInput';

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

interface DeliveryToAddressFormProps {
  form: Form<AddressFormValues>;
  /** The place stays what the pin says. */
  isEdit?: boolean;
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

const OF_BUILDINGS: Checked[] = ['street', 'buildingNumber', 'flatNumber'];

type TextName = Checked | 'buildingName' | 'floorNumber';

export function DeliveryToAddressForm({ form, isEdit = false }: DeliveryToAddressFormProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const nameField = useRef<InputHandle>(null);
  const streetField = useRef<InputHandle>(null);
  const buildingNumberField = useRef<InputHandle>(null);
  const flatNumberField = useRef<InputHandle>(null);
  const descriptionField = useRef<InputHandle>(null);
  const telephoneField = useRef<InputHandle>(null);
  const { isComeOut, countryCode, countryShortCode } = form.values;

  const reportPrefilled = useEffectEvent(() =>
    commonFunctionForAddress(merchant, isLoggedIn, isComeOut),
  );
  useEffect(() => reportPrefilled(), []);

  const focusFirstEmptyField = useEffectEvent(() => {
    const empty = CHECKED.find((name) => !form.values[name].trim());
    const isWanted =
      empty === 'description' ? isComeOut : !(isComeOut && empty && OF_BUILDINGS.includes(empty));
    const fields = {
      name: nameField,
      street: streetField,
      buildingNumber: buildingNumberField,
      flatNumber: flatNumberField,
      description: descriptionField,
      telephone: telephoneField,
    };
    if (empty && isWanted) fields[empty].current?.focus();
  });
  // Every try to save touches the fields anew.
  useEffect(() => focusFirstEmptyField(), [form.touched]);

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
      <Input
        ref={nameField}
        {...field('name')}
        label={translate('addressAddForm.input.title')}
        isRequired
      />
      <PlacePickers form={form} disabled={isEdit} />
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
          <View style={styles.row}>
            <Input
              ref={buildingNumberField}
              {...field('buildingNumber')}
              label={translate('addressAddForm.input.building')}
              isRequired
              viewStyle={styles.third}
              onBlur={() => apartmentNoFilledEventForFirebase(merchant, isLoggedIn, isComeOut)}
            />
            <Input
              {...field('floorNumber')}
              label={translate('addressAddForm.input.floor')}
              viewStyle={styles.third}
            />
            <Input
              ref={flatNumberField}
              {...field('flatNumber')}
              label={translate('addressAddForm.input.apartment')}
              isRequired
              viewStyle={styles.third}
              onBlur={() => flatNoFilledEventForFirebase(merchant, isLoggedIn, isComeOut)}
            />
          </View>
        </>
      )}
      <Input
        ref={descriptionField}
        {...field('description')}
        label={translate('addressAddForm.input.addressDefinition')}
        isRequired={isComeOut}
        onBlur={() => addressDescFilledEventForFirebase(merchant, isLoggedIn, isComeOut)}
      />
      <PhoneNumberInput
        ref={telephoneField}
        {...field('telephone')}
        label={translate('addressAddForm.input.phone')}
        isRequired
        countryCode={countryCode}
        countryShortCode={countryShortCode}
        onChangeCountry={(callingCode, code) =>
          form.set({ countryCode: callingCode, countryShortCode: code })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  third: { flex: 1 },
});
