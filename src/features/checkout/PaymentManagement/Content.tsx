import { useTranslate } from '#/i18n/translate';
import { useTheme } from '#/ui/theme/ThemeProvider';

import { PaymentManagementEnum, usePaymentConfig } from '../data/paymentChoice';
import { type ChosenPaymentMethod, PaymentMethodCode } from '../data/paymentMethod';
import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { usePaymentMethod } from '../usePaymentMethod';
import { WalletCard, WalletLoyalt } from './BalanceRows';
import { CardRow } from './CardRow';
import { showCashOnDelivery } from './cashOnDeliverySheet';

interface ContentProps {
  /** What pays. Nothing else is shown, even if it has been chosen for another store. */
  methods: ChosenPaymentMethod[];
}

/** One way of paying, or balances with or without a card. */
export function Content({ methods }: ContentProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { paymentType } = usePaymentConfig();
  const { basketAmount } = usePaymentMethod();
  const pays = (wanted: PaymentMethodCode) => methods.some(({ code }) => code === wanted);
  const [method] = methods;
  return (
    <>
      {pays(PaymentMethodCode.Wallet) && <WalletCard />}
      {pays(PaymentMethodCode.CreditCardOnline) && <CardRow />}
      {paymentType === PaymentManagementEnum.door_payment && method && (
        <WalletCardChoice
          iconColor={themeColor}
          text={`${translate('checkout.paymentOnDelivery.title')} ( ${method.name} )`}
          isWrapped
          right="alt_arrow_down"
          onPress={showCashOnDelivery}
        />
      )}
      {paymentType === PaymentManagementEnum.meal_card && method && (
        <WalletCardChoice icon={method.icon} text={method.name} isWrapped />
      )}
      {pays(PaymentMethodCode.VeskoMoney) && <WalletLoyalt discountedPrice={basketAmount} />}
    </>
  );
}
