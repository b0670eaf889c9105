import { useRoute } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { Badge } from '#/ui/Badge/Badge';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { Order } from '../data/order';
import { activeOrderViewEvent } from '../events';
import { OrderStatusIconAnimation } from '../OrderStatusIconAnimation/OrderStatusIconAnimation';
import { itemNames } from '../rules/orderTexts';
import { useCourierOffer } from '../useCourierOffer';
import { useOrderWays } from '../useOrderWays';

interface ActiveOrderCardProps {
  data: Order;
  /** The channel of the page. */
  merchant: Merchant;
  /** How many cards stand side by side. Without it the card takes the whole width. */
  totalActiveOrder?: number;
  /** Names the order's channel where the page shows several. */
  hasBadge?: boolean;
  /** The card follows the order's own channel, as start and home page want it. */
  isActiveOrderControlled?: boolean;
  isOrderScreen?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An order that is under way, in short. */
export function ActiveOrderCard({
  data: order,
  merchant,
  totalActiveOrder,
  hasBadge = true,
  isActiveOrderControlled = false,
  isOrderScreen = false,
  onPress,
  style,
}: ActiveOrderCardProps) {
  const t = useTranslate();
  const { width } = useWindowSize();
  const courier = useCourierOffer(order);
  const { openCourier, openQrCode } = useOrderWays(order, merchant);
  const { name: page } = useRoute();
  const { salesChannelCode, salesChannelName, statusInfo, smartBox, storeInfo, basketInfo } = order;
  const isSplit = merchant === MerchantEnum.Split;

  useOnFocus(() => activeOrderViewEvent(order, merchant, page));

  const lookedAt = isActiveOrderControlled ? salesChannelCode : merchant;
  const channelColor = lookedAt === MerchantEnum.Delivery ? 'brand-red' : 'brand-blue';
  const isReady = smartBox && statusInfo?.status === OrderStatusCodeEnum.OrderPreparing;
  const hasButton = courier === 'map' || smartBox;
  const isBeside = hasButton && width >= NARROW;

  return (
    <View
      style={[
        styles.card,
        !!totalActiveOrder && { width: widthOf(width, totalActiveOrder) },
        style,
      ]}
    >
      <Touchable onPress={onPress}>
        <Row gap={8} style={styles.header}>
          <Label style={styles.status}>
            {isReady ? t('active.order.card.statusOrderReady') : statusInfo?.description}
          </Label>
          {isSplit && hasBadge && (
            <Badge
              label={salesChannelName}
              variant={salesChannelCode === MerchantEnum.Pickup ? 'secondary' : 'primary'}
            />
          )}
          <Icon source="alt_arrow_right" color={isOrderScreen ? 'BW-jet' : channelColor} />
        </Row>
        <View style={[styles.body, isBeside && styles.besideButton]}>
          <View style={styles.animation}>
            <OrderStatusIconAnimation
              statusInfo={statusInfo}
              merchant={(isActiveOrderControlled && isSplit && salesChannelCode) || merchant}
            />
          </View>
          <View style={styles.texts}>
            <Label numberOfLines={isBeside ? 2 : 1}>{storeInfo?.b2BInfo?.storeName}</Label>
            <Caption numberOfLines={1}>{itemNames(basketInfo?.items, 1)}</Caption>
          </View>
        </View>
      </Touchable>
      {hasButton && (
        <View style={isBeside ? styles.buttons : styles.wideButtons}>
          {courier === 'map' && (
            <Button
              {...buttonLook}
              text={t('courierTracking.title')}
              onPress={() => openCourier('Home Page', page)}
            />
          )}
          {smartBox && (
            <Button {...buttonLook} text={t('orderDetail.qrCode')} onPress={openQrCode} />
          )}
        </View>
      )}
    </View>
  );
}

/** Of several cards, the next one looks in at the edge. */
const widthOf = (window: number, cards: number) => window - (cards > 1 ? 48 : 32);

/** In a narrower window names have no room beside a button, which then lies below. */
const NARROW = 360;
const HEADER = 44;
const BUTTONS = 104;

const styles = StyleSheet.create({
  card: { ...frame, backgroundColor: colors['BW-white'] },
  header: {
    minHeight: HEADER,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
  status: { flex: 1 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68, padding: 12 },
  besideButton: { paddingRight: BUTTONS + 24 },
  label: { marginHorizontal: 12 },
  animation: { width: 44, height: 44, borderRadius: 22 },
  texts: { flex: 1, gap: 2 },
  // Beside what opens the order, not in it: screen readers reach no button inside another.
  buttons: {
    position: 'absolute',
    top: HEADER,
    right: 12,
    bottom: 0,
    width: BUTTONS,
    justifyContent: 'center',
    gap: 4,
  },
  wideButtons: { gap: 4, paddingHorizontal: 12, paddingBottom: 12 },
});

const buttonLook = { variant: 'outlined', size: 'small', contentStyle: styles.label } as const;
