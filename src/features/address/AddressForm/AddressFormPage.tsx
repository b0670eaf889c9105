import { useRef } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { ToastComponent } from '#/ui/Toast/Toast';

import { Map } from '../Map/Map';
import type { AddressFormValues } from '../rules/addressForm';
import { AddressType } from './AddressType';
import { DeliveryToAddressForm } from './DeliveryToAddressForm';
import { OutsideSwitch } from './OutsideSwitch';

interface AddressFormPageProps {
  form: Form<AddressFormValues>;
  buttonText: string;
  /** The place stays what the pin says. */
  isEdit?: boolean;
  onToggle?: (isComeOut: boolean) => void;
}

/** An address with its pin, to fill in. */
export function AddressFormPage({ form, buttonText, isEdit, onToggle }: AddressFormPageProps) {
  const translate = useTranslate();
  const { latitude, longitude, isComeOut } = form.values;
  const scrollView = useRef<ScrollView>(null);

  const toggle = (isOutside: boolean) => {
    onToggle?.(isOutside);
    form.set({ isComeOut: isOutside });
    Keyboard.dismiss();
  };

  return (
    <FormPage
      contentStyle={styles.content}
      scrollView={scrollView}
      button={{ text: buttonText, onPress: form.submit }}
    >
      <View style={styles.map}>
        <Map
          region={{ latitude, longitude }}
          enabled={false}
          isShowMarkerInfo={false}
          useLocationDisabled={false}
        />
      </View>
      <OutsideSwitch isComeOut={isComeOut} onToggle={toggle} />
      <ToastComponent text={translate('addressAddForm.info')} />
      <AddressType form={form} />
      <DeliveryToAddressForm
        form={form}
        isEdit={isEdit}
        onScrollTo={(y) => scrollView.current?.scrollTo({ y })}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 0 },
  map: { height: 160, marginHorizontal: -16 },
});
