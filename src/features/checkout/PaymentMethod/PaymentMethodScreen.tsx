import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useGetMerchant } from '#/services/channel/merchant';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { paymentMethodPageViewEvent } from '../paymentEvents';
import { mealCardMethods } from '../rules/paymentGroups';
import { usePaymentItems } from '../usePaymentMethod';
import { PaymentMethodView } from './PaymentMethodView';

/** All ways to pay for the basket. Each press chooses; the button only leads back. */
export function PaymentMethodScreen() {
  const { navigation } = useScreen<'PaymentMethod'>();
  const merchant = useGetMerchant();
  const { data: wallets } = useGetWalletListQuery();
  const paymentItems = usePaymentItems() ?? [];
  useOnOpen(() => paymentMethodPageViewEvent(merchant, wallets !== undefined));
  return (
    <PaymentMethodView
      paymentItems={paymentItems}
      onAddMealCard={() =>
        navigation.navigate('MealCards', { mealPaymentItems: mealCardMethods(paymentItems) })
      }
    />
  );
}
