import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { FormPage } from '#/ui/Form/FormPage';
import { useScreen } from '#/ui/Screen/useScreen';
import { ToastComponent } from '#/ui/Toast/Toast';

import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { limitAtDoor } from '../rules/paymentGroups';
import { usePaymentMethod, useSelectPaymentMethod } from '../usePaymentMethod';

/** What the courier can be paid with. Only the button chooses. */
export function PaymentOnDeliveryScreen() {
  const translate = useTranslate();
  const { navigation, params } = useScreen<'PaymentOnDelivery'>();
  const { paymentItems, totalAmount } = params;
  const { onDoorPaymentSelect } = usePaymentMethod();
  const { data: settings } = useGetAppSettings();
  const now = useSelectPaymentMethod()?.[0]?.code;
  const [selected, setSelected] = useState(paymentItems.find(({ code }) => code === now)?.code);

  const limit = limitAtDoor(settings);
  const isTooMuch = totalAmount >= limit;

  const confirm = () => {
    if (!selected) return;
    onDoorPaymentSelect(selected);
    navigation.navigate('Checkout', {});
  };
  return (
    <FormPage
      contentStyle={styles.rows}
      button={{
        text: translate('checkout.paymentDelivery.button'),
        disabled: !selected,
        onPress: confirm,
      }}
    >
      {isTooMuch && (
        <ToastComponent text={`${limit}${translate('checkout.paymentOnDelivery.info')}`} />
      )}
      {paymentItems.map(({ code, name }) => (
        <WalletCardChoice
          key={code}
          text={name}
          checked={code === selected}
          disabled={isTooMuch}
          onPress={() => setSelected(code)}
        />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8, paddingVertical: 16 } });
