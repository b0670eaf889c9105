import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { parseDate, parseScheduleTime } from '#/services/format/date';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { Row } from '#/ui/Row/Row';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { Order } from '../data/order';
import { OrderBadge } from '../OrderCards/OrderBadge';
import { logoOf } from '../rules/orderTexts';

export interface RecentOrderCardProps {
  order: Order;
  merchant: Merchant;
  onPress: (order: Order) => void;
  onRate: (order: Order) => void;
  onRepeatOrder: (order: Order) => void;
}

/** An order of the past, with what can still be done about it. */
export function RecentOrderCard({
  order,
  merchant,
  onPress,
  onRate,
  onRepeatOrder,
}: RecentOrderCardProps) {
  const t = useTranslate();
  const status = order.statusInfo?.status;
  const isCancelled = status === OrderStatusCodeEnum.OrderCancelled;
  const color = merchant === MerchantEnum.Pickup ? 'secondary' : 'primary';

  return (
    <View style={styles.card}>
      <Touchable activeOpacity={0.5} onPress={() => onPress(order)} style={styles.head}>
        <Picture uri={logoOf(order)} fit="contain" standIn="noImage" style={styles.picture} />
        <View style={styles.texts}>
          <Row gap={4}>
            <Label style={styles.text}>{order.storeInfo?.b2BInfo?.storeName}</Label>
            <Icon source="alt_arrow_right" size={16} />
            <View style={styles.badge}>
              <OrderBadge status={status} />
            </View>
          </Row>
          <Caption>{captionOf(order)}</Caption>
        </View>
      </Touchable>
      {(!isCancelled || order.isRepeatableOrder) && (
        <View style={styles.buttons}>
          {!isCancelled && (
            <Button
              variant={order.isPointedV2 ? 'text' : 'outlined'}
              size="small"
              icon="stars"
              color={color}
              contentStyle={order.isPointedV2 ? styles.bareLabel : styles.label}
              text={
                order.isPointedV2
                  ? t('orderDetail.cardSeeRateButtonText')
                  : t('orderDetail.cardRateButtonText')
              }
              onPress={() => onRate(order)}
            />
          )}
          {order.isRepeatableOrder && (
            <Button
              size="small"
              icon="refresh"
              color={color}
              contentStyle={styles.label}
              text={t('orderDetail.cardReOrderButtonText')}
              onPress={() => onRepeatOrder(order)}
            />
          )}
        </View>
      )}
    </View>
  );
}

/** "250.5 TL · 5.3.2027 - 14:30". */
function captionOf({ paymentInfo, createdAt }: Order): string {
  const placed = createdAt && `${parseDate(createdAt)} - ${parseScheduleTime(createdAt, true)}`;
  const paid = paymentInfo?.totalAmount;
  return [paid !== undefined && `${paid} TL`, placed].filter(Boolean).join(' · ');
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: {
    width: 48,
    height: 48,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors['BW-lilia'],
  },
  texts: { flex: 1, gap: 2 },
  text: { flexShrink: 1 },
  badge: { marginLeft: 'auto' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  // Both fit beside each other on narrow phones.
  label: { marginHorizontal: 16 },
  bareLabel: { marginHorizontal: 4 },
});
