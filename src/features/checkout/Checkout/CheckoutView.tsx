import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';

import type { Cart } from '#/features/basket/data/cart';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { colors } from '#/ui/theme/colors';

import { AgreementCheckBox } from '../Agreement/AgreementCheckBox';
import { agreementState, useAgreementState } from '../data/agreement';
import { OrderNote } from '../OrderNote/OrderNote';
import { PaymentManagement } from '../PaymentManagement/PaymentManagement';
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
    <KeyboardPage
      scrollView={column}
      footer={<CheckoutBottom cart={cart} onPress={onOrder} />}
      style={styles.page}
      contentStyle={styles.sections}
    >
      <DeliveryInformation cart={cart} />
      {merchant === MerchantEnum.Pickup && <OrderDelivery />}
      <DeliveryTime cart={cart} />
      <PaymentManagement cart={cart} />
      <CampaignsCouponsCard offer={offer} handleNavigate={onOpenOffers} />
      <CheckoutDetailSummary cart={cart} discountName={offer?.campaignDescription} />
      <OrderNote />
      <AgreementCheckBox cart={cart} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-pearl'] },
  sections: { gap: 10 },
});
