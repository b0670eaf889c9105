import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Heading } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Toast } from '#/ui/Toast/Toast';

import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { atTheDoor } from '../rules/paymentGroups';
import { usePaymentItems, usePaymentMethod, useSelectPaymentMethod } from '../usePaymentMethod';

/** Another way to pay at the door, without leaving the checkout. */
export const showCashOnDelivery = () =>
  CustomBottomSheet.show({
    scrollable: true,
    snapPoints: ['60%', '85%'],
    children: <CashOnDeliveryScreen />,
  });

function CashOnDeliveryScreen() {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { onDoorPaymentSelect } = usePaymentMethod();
  const chosen = useSelectPaymentMethod()?.[0];
  const onDoorPayments = atTheDoor(usePaymentItems());

  const select = (code: string) => {
    onDoorPaymentSelect(code);
    CustomBottomSheet.hide();
    Toast.show({ title: translate('checkout.payment.method.change'), icon: 'check_circle' });
  };
  return (
    <View style={styles.sheet} accessibilityRole="radiogroup">
      <Heading>{translate('checkout.select.door.payment')}</Heading>
      {onDoorPayments.map(({ code, name }) => (
        <WalletCardChoice
          key={code}
          iconColor={themeColor}
          text={name}
          checked={code === chosen?.code}
          onPress={() => select(code)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 8, padding: 16 } });
