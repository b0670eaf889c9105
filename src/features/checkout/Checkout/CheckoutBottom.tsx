import type { Cart } from '#/features/basket/data/cart';
import { PayableRow } from '#/features/basket/PayableRow/PayableRow';
import { basketAmounts } from '#/features/basket/rules/basketAmounts';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { BottomBar } from '#/ui/BottomBar/BottomBar';

import { usePaymentConfig } from '../data/paymentChoice';
import { useDeliveryAddress } from '../useDeliveryAddress';
import { useDeliveryTime } from '../useDeliveryTime';
import { usePaymentObstacle } from '../usePaymentMethod';

interface CheckoutBottomProps {
  cart: Cart;
  onPress: () => void;
}

/** What has to be paid, and the button that orders. */
export function CheckoutBottom({ cart, onPress }: CheckoutBottomProps) {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { selected: address } = useDeliveryAddress();
  const { isNow, plannedFor } = useDeliveryTime(cart);
  const { orderMode } = usePaymentConfig();
  const isUnpaid = usePaymentObstacle() !== undefined;

  const { total, discounted } = basketAmounts(cart, merchant);
  const isModeMissing = merchant === MerchantEnum.Pickup && !orderMode;
  const isAddressMissing =
    merchant === MerchantEnum.Delivery && (!address || address.isValidAddress === false);

  return (
    <BottomBar>
      <PayableRow
        total={total}
        discounted={discounted}
        buttonText={t(
          isAddressMissing ? 'checkout.complated.address' : 'checkout.complated.payment',
        )}
        disabled={isUnpaid || isModeMissing || (!isNow && !plannedFor)}
        onPress={onPress}
        isFinal
      />
    </BottomBar>
  );
}
