import { ScrollView, StyleSheet, View } from 'react-native';

import type { Cart } from '#/features/basket/data/cart';
import { colors } from '#/ui/theme/colors';

import { CheckoutDetailSummary } from './CheckoutDetailSummary';

interface CheckoutViewProps {
  cart: Cart;
}

export function CheckoutView({ cart }: CheckoutViewProps) {
  const selectedOffer = cart.cart?.bestOffers?.find((offer) => offer.selectedOffer);
  return (
    <View style={styles.page}>
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.sections}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <CheckoutDetailSummary cart={cart} discountName={selectedOffer?.campaignDescription} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  sections: { gap: 10 },
});
