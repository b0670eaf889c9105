import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import type { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { formatDateTime } from '#/services/format/date';
import { Badge } from '#/ui/Badge/Badge';
import { Chevron } from '#/ui/Icon/Chevron';
import { Icon, type IconProps } from '#/ui/Icon/Icon';
import { CustomText, Title } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { OrderBadge } from './OrderBadge';

interface OrderDetailCardTitleProps {
  title: string;
  /** Shows an arrow that says whether the card is open. */
  isOpen?: boolean;
  /** Makes the whole row a button. */
  onPress?: () => void;
  icon?: IconProps;
  orderStatus?: OrderStatusCodeEnum;
  orderDate?: string;
  isQrOrder?: boolean;
}

/** The first row of every card about an order. */
export function OrderDetailCardTitle({
  title,
  isOpen,
  onPress,
  icon,
  orderStatus,
  orderDate,
  isQrOrder,
}: OrderDetailCardTitleProps) {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const row = (
    <>
      <Title style={styles.title}>{title}</Title>
      {isQrOrder && (
        <Badge
          label={t('orderDetail.badge.QrOrder')}
          icon="qr"
          variant={merchant === MerchantEnum.Delivery ? 'primary' : 'secondary'}
        />
      )}
      <View style={styles.gap} />
      <OrderBadge status={orderStatus} />
      {orderDate && (
        <CustomText typography="Caption1" color="BW-smoke">
          {formatDateTime(orderDate)}
        </CustomText>
      )}
      {isOpen !== undefined && <Chevron isOpen={isOpen} />}
      {icon && <Icon size={20} {...icon} />}
    </>
  );
  if (!onPress) return <View style={styles.row}>{row}</View>;
  return (
    <Touchable onPress={onPress} aria-expanded={isOpen} style={styles.row}>
      {row}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  gap: { flex: 1 },
});
