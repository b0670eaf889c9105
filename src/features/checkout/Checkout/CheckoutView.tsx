import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Cart } from '#/features/basket/data/cart';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { colors } from '#/ui/theme/colors';

import { agreementState, useAgreementState } from '../data/agreement';
import { CampaignsCouponsCard } from './CampaignsCouponsCard';
import { CheckoutBottom } from './CheckoutBottom';
import { CheckoutDetailSummary } from './CheckoutDetailSummary';
import { DeliveryInformation } from './DeliveryInformation';
import { DeliveryTime } from './DeliveryTime';
import { OrderDelivery } from './OrderDelivery';

interface CheckoutViewProps {
  cart: Cart;
  onOrder: () => void;
  onOpenOffers: (isCoupon?: boolean) => void;
}

export function CheckoutView({ cart, onOrder, onOpenOffers }: CheckoutViewProps) {
  const merchant = useGetMerchant();
  const column = useRef<ScrollView>(null);
  const offer = cart.cart?.bestOffers?.find(({ selectedOffer }) => selectedOffer);

  // The agreement, which an order has lacked, stands at the end.
  const { hasTriedCreateOrder, isScrollEnd } = useAgreementState() ?? {};
  useEffect(() => {
    if (hasTriedCreateOrder) {
      agreementState.change(
        (now) => now && { ...now, hasTriedCreateOrder: false, isScrollEnd: true },
      );
    }
    if (isScrollEnd) column.current?.scrollToEnd();
  }, [hasTriedCreateOrder, isScrollEnd]);

  return (
    <View style={styles.page}>
      <ScrollView
        ref={column}
        style={styles.page}
        contentContainerStyle={styles.sections}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <DeliveryInformation cart={cart} />
        {merchant === MerchantEnum.Pickup && <OrderDelivery />}
        <DeliveryTime cart={cart} />
        <CampaignsCouponsCard offer={offer} handleNavigate={onOpenOffers} />
        <CheckoutDetailSummary cart={cart} discountName={offer?.campaignDescription} />
      </ScrollView>
      <CheckoutBottom cart={cart} onPress={onOrder} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  sections: { gap: 10 },
});
