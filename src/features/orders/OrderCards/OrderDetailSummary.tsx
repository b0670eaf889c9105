import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import type { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { linePrice } from '#/services/format/money';
import { CustomText } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';

import type { OrderBasket } from '../data/order';
import { cardStyles } from './cardStyles';
import { OrderDetailCardTitle } from './OrderDetailCardTitle';

interface OrderDetailSummaryProps {
  basketAmount?: number;
  deliveryFee?: number;
  discount?: number;
  /** Gives the discount its name. */
  campaign?: OrderBasket['campaign'];
  totalAmount?: number;
  orderStatus?: OrderStatusCodeEnum;
}

/** What the order costs, and why. */
export function OrderDetailSummary({
  basketAmount,
  deliveryFee,
  discount,
  campaign,
  totalAmount,
  orderStatus,
}: OrderDetailSummaryProps) {
  const t = useTranslate();
  return (
    <View style={cardStyles.card}>
      <OrderDetailCardTitle title={t('orderDetail.orderSummary')} orderStatus={orderStatus} />
      <View style={styles.amounts}>
        {basketAmount !== undefined && (
          <Line label={t('orderDetail.basketAmount')} amount={linePrice(basketAmount)} />
        )}
        {!!deliveryFee && (
          <Line label={t('orderDetail.deliveryFee')} amount={linePrice(deliveryFee)} />
        )}
        {!!discount && (
          <Line
            label={shortName(campaign?.campaignName) || t('checkout.discount')}
            amount={`-${linePrice(discount)}`}
            color="green-5star"
          />
        )}
      </View>
      {totalAmount !== undefined && (
        <Line label={t('orderDetail.totalAmount')} amount={linePrice(totalAmount)} isTotal />
      )}
    </View>
  );
}

const LONGEST_NAME = 33;

function shortName(name = '') {
  if (!name.trim()) return '';
  return name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;
}

interface LineProps {
  label: string;
  amount: string;
  color?: ColorName;
  isTotal?: boolean;
}

function Line({ label, amount, color, isTotal = false }: LineProps) {
  const look = { typography: 'Subtitle1', weight: isTotal ? 'bold' : 'regular' } as const;
  return (
    <View style={styles.line}>
      <CustomText {...look} color={color ?? (isTotal ? 'BW-jet' : 'BW-stone')} style={styles.label}>
        {label}
      </CustomText>
      <CustomText {...look} color={color ?? 'BW-jet'}>
        {amount}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  amounts: {
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  line: { flexDirection: 'row', gap: 16 },
  label: { flex: 1 },
});
