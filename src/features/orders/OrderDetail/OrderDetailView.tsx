import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { OrderStatusCodeEnum as Status } from '#/services/enums/orderEnums';
import { RefreshControl } from '#/ui/RefreshControl/RefreshControl';
import { CustomText } from '#/ui/Text/Text';
import { colorSelector } from '#/ui/theme/colors';

import type { Order } from '../data/order';
import { cardStyles } from '../OrderCards/cardStyles';
import { OrderDetailDelivery } from '../OrderCards/OrderDetailDelivery';
import { OrderDetailRestaurantCard } from '../OrderCards/OrderDetailRestaurantCard';
import { OrderDetailSummary } from '../OrderCards/OrderDetailSummary';
import { OrderPayments } from '../OrderCards/OrderPayments';
import { RenderProducts } from '../OrderCards/RenderProducts';
import { costsOf, restaurantOf } from '../rules/orderCards';
import { OrderDetailBottom } from './OrderDetailBottom';
import { OrderDetailStatus } from './OrderDetailStatus';

interface OrderDetailViewProps {
  order: Order;
  /** The app's channel, which decides what is shown, whatever the order's own is. */
  merchant: Merchant;
  /** People have pulled the page down. */
  isRefreshing: boolean;
  onRefresh: () => void;
  onPressClose: () => void;
  onPressRepeatOrder: () => void;
  onPressRestaurant: () => void;
  onPressHeart: () => void;
  /** Without it the order cannot be cancelled. */
  onPressCancel?: () => void;
}

const ENDED: (Status | undefined)[] = [
  Status.Delivered,
  Status.OrderCancelled,
  Status.OrderReturned,
];

export function OrderDetailView({ order, merchant, isRefreshing, ...on }: OrderDetailViewProps) {
  const t = useTranslate();
  const isDelivery = merchant === MerchantEnum.Delivery;
  const isPickup = merchant === MerchantEnum.Pickup;
  const { statusInfo, storeInfo, userInfo, basketInfo, paymentInfo, isQrOrder } = order;
  const status = statusInfo?.status;
  const { originalAmount = 0, totalAmount = 0 } = paymentInfo ?? {};
  const isOpen = status !== undefined && status < Status.OrderCancelled;

  return (
    <View style={cardStyles.page}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={on.onRefresh} />}
        contentContainerStyle={cardStyles.cards}
      >
        {!isRefreshing && statusInfo && !ENDED.includes(status) && (
          <OrderDetailStatus order={order} merchant={merchant} />
        )}
        <OrderDetailRestaurantCard
          {...restaurantOf(order, merchant)}
          cardTitle={t('orders.restaurantInformation')}
          description={isPickup ? storeInfo?.address : undefined}
          onFavorite={on.onPressHeart}
          onPress={on.onPressRestaurant}
        />
        <RenderProducts order={order} hasDate hasNote hasReceiveType={isPickup && !isQrOrder} />
        {isDelivery && (
          <OrderDetailDelivery
            addressType={userInfo?.addressType}
            addressTitle={userInfo?.addressName}
            addressDescription={userInfo?.openAddress}
            orderStatus={status}
          />
        )}
        <OrderPayments order={order} iconOf={() => 'card'} />
        <OrderDetailSummary
          {...costsOf(order, merchant)}
          discount={isQrOrder ? originalAmount - totalAmount : basketInfo?.campaign?.amount}
          orderStatus={isPickup ? status : undefined}
        />
        {on.onPressCancel && (
          <CustomText
            typography="Subtitle1"
            weight="bold"
            color={colorSelector(order.salesChannelCode)}
            textAlign="center"
            onPress={on.onPressCancel}
            style={styles.cancel}
          >
            {t('orderDetail.cancelOrder')}
          </CustomText>
        )}
      </ScrollView>
      {isOpen || !order.isRepeatableOrder ? (
        <OrderDetailBottom buttonText={t('common.close')} onPress={on.onPressClose} />
      ) : (
        <OrderDetailBottom
          buttonText={t('orderDetail.reOrderButtonText')}
          onPress={on.onPressRepeatOrder}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cancel: { padding: 16 } });
