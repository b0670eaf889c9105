import { useBasketQuery } from '#/features/basket/data/basket';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { CheckoutView } from './CheckoutView';

/** The last step before an order: where it goes, when, how it is paid, and what it costs. */
export function CheckoutScreen() {
  const { salesChannelId } = useSalesChannelId();
  const { data: cart } = useBasketQuery({ channel: salesChannelId });

  if (!cart?.cart) return null;
  return <CheckoutView cart={cart} />;
}
