import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useGetMerchant } from '#/services/channel/merchant';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { paymentMethodPageViewEvent } from '../paymentEvents';
import { PaymentMethodView } from './PaymentMethodView';

/** All ways to pay for the basket. Each press chooses; the button only leads back. */
export function PaymentMethodScreen() {
  const merchant = useGetMerchant();
  const { data: wallets } = useGetWalletListQuery();
  useOnOpen(() => paymentMethodPageViewEvent(merchant, wallets !== undefined));
  return <PaymentMethodView />;
}
