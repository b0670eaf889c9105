import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useGetMerchant } from '#/services/channel/merchant';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { paymentMethodPageViewEvent, uploadMoneyWalletClickEventFullStory } from '../paymentEvents';
import { atTheDoor, mealCardMethods } from '../rules/paymentGroups';
import { usePaymentItems, usePaymentMethod } from '../usePaymentMethod';
import { PaymentMethodView } from './PaymentMethodView';

/** All ways to pay for the basket. Each press chooses; the button only leads back. */
export function PaymentMethodScreen() {
  const { navigation } = useScreen<'PaymentMethod'>();
  const merchant = useGetMerchant();
  const { data: wallets } = useGetWalletListQuery();
  const paymentItems = usePaymentItems() ?? [];
  const { walletBalance, senderWalletNumber, basketAmount } = usePaymentMethod();

  useOnOpen(() => paymentMethodPageViewEvent(merchant, wallets !== undefined));

  const loadWallet = () => {
    uploadMoneyWalletClickEventFullStory(Number(walletBalance), merchant);
    navigation.navigate('WalletTopUp', { walletNumber: senderWalletNumber });
  };
  return (
    <PaymentMethodView
      paymentItems={paymentItems}
      onLoadWallet={loadWallet}
      onAddCard={() => navigation.navigate('WalletAddCard')}
      onAddMealCard={() =>
        navigation.navigate('MealCards', { mealPaymentItems: mealCardMethods(paymentItems) })
      }
      onPayAtDoor={() =>
        navigation.navigate('PaymentOnDelivery', {
          paymentItems: atTheDoor(paymentItems),
          totalAmount: basketAmount || 0,
        })
      }
      onConfirm={() => navigation.navigate('Checkout', {})}
    />
  );
}
