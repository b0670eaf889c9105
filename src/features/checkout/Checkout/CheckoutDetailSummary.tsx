import { StyleSheet, View } from 'react-native';

import type { Cart } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { CustomText } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';

import { Section } from './Section';

interface CheckoutDetailSummaryProps {
  cart: Cart;
  /** Of the campaign or coupon that is applied. */
  discountName?: string;
}

const NAME_LENGTH = 33;

/** What the order costs, and why. */
export function CheckoutDetailSummary({ cart, discountName = '' }: CheckoutDetailSummaryProps) {
  const t = useTranslate();
  const { amount, discount, totalAmount, discountedAmount = totalAmount } = cart;
  const deliveryFee = cart.cart?.serviceFee;
  const name =
    discountName.length > NAME_LENGTH ? `${discountName.slice(0, NAME_LENGTH)}...` : discountName;

  return (
    <Section title={t('orderDetail.orderSummary')}>
      {amount !== undefined && (
        <Row label={t('orderDetail.basketAmount')} amount={formatAndAddCurrency(amount)} />
      )}
      {Boolean(deliveryFee) && (
        <Row label={t('checkout.delivery.price')} amount={formatAndAddCurrency(deliveryFee)} />
      )}
      {Boolean(discount) && (
        <Row
          label={name.trim() ? name : t('checkout.discount')}
          amount={`-${formatAndAddCurrency(discount)}`}
          amountColor="green-5star"
        />
      )}
      <View style={styles.divider} />
      <Row
        label={t('orderDetail.totalAmount')}
        amount={formatAndAddCurrency(discountedAmount)}
        isTotal
      />
    </Section>
  );
}

interface RowProps {
  label: string;
  amount: string;
  amountColor?: ColorName;
  isTotal?: boolean;
}

function Row({ label, amount, amountColor, isTotal = false }: RowProps) {
  const color = isTotal ? 'BW-jet' : 'BW-stone';
  const weight = isTotal ? 'bold' : 'regular';
  return (
    <View style={styles.row}>
      <CustomText typography="Subtitle1" weight={weight} color={color} style={styles.label}>
        {label}
      </CustomText>
      <CustomText typography="Subtitle1" weight={weight} color={amountColor ?? color}>
        {amount}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  label: { flex: 1 },
  divider: { height: 1, backgroundColor: colors['BW-lilia'] },
});
