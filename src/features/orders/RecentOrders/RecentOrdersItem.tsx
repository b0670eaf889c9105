import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { currentMerchant, MerchantEnum } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { Row } from '#/ui/Row/Row';
import { Caption, Label } from '#/ui/Text/Text';
import { colorSelector } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { Order } from '../data/order';
import { itemNames } from '../rules/orderTexts';
import {
  pastOrderClickEvent,
  recentOrdersOrderClickEvent,
  repeatOrderButtonClickEvent,
} from '../events';

interface RecentOrdersItemProps {
  order: Order;
  onPressRepeatOrder: () => void;
}

/** One order of the past, in a line that opens it. */
export function RecentOrdersItem({ order, onPressRepeatOrder }: RecentOrdersItemProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { orderId = '', salesChannelCode = MerchantEnum.Delivery, basketInfo, brandInfo } = order;
  const items = basketInfo?.items ?? [];
  const picture =
    brandInfo?.b2BInfo?.brandLogo || items.find(({ productImage }) => productImage)?.productImage;

  const open = () => {
    const merchant = currentMerchant.read();
    recentOrdersOrderClickEvent(merchant, currentRouteName(), order);
    pastOrderClickEvent(
      merchant,
      order.statusInfo?.status,
      order.salesChannelName,
      'Recent Orders Page',
    );
    navigation.navigate('OrderDetail', { orderId, salesChannelCode, merchant: salesChannelCode });
  };
  const repeat = () => {
    repeatOrderButtonClickEvent(currentMerchant.read(), currentRouteName(), order);
    onPressRepeatOrder();
  };

  return (
    <Row gap={12} style={styles.row}>
      <Touchable onPress={open} style={styles.order}>
        {picture && <Picture uri={picture} fit="contain" style={styles.picture} />}
        <View style={styles.texts}>
          <Label numberOfLines={1}>{order.storeInfo?.b2BInfo?.storeName}</Label>
          <Caption numberOfLines={1}>{itemNames(items, 2)}</Caption>
        </View>
      </Touchable>
      {order.isRepeatableOrder && (
        <Icon
          source="refresh"
          color={colorSelector(salesChannelCode)}
          size={24}
          accessibilityLabel={translate('orderDetail.cardReOrderButtonText')}
          onPress={repeat}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  // The icon stands beside what opens the order: screen readers reach no button inside another.
  row: { ...frame, padding: 8 },
  order: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 55, height: 41 },
  texts: { flex: 1, gap: 2 },
});
