import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import type { IconName } from '#/ui/Icon/icons';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { Order, OrderPayment } from '../data/order';
import { cardStyles } from '../OrderCards/cardStyles';
import { OrderDetailDelivery } from '../OrderCards/OrderDetailDelivery';
import { OrderDetailRestaurantCard } from '../OrderCards/OrderDetailRestaurantCard';
import { OrderDetailSummary } from '../OrderCards/OrderDetailSummary';
import { OrderPayments } from '../OrderCards/OrderPayments';
import { RenderProducts } from '../OrderCards/RenderProducts';
import { costsOf, restaurantOf } from '../rules/orderCards';
import { OrderStatus } from './OrderStatus';

interface CheckoutSuccesViewProps {
  /** Missing when it could not be loaded: that it was placed is known all the same. */
  data?: Order;
  merchant: Merchant;
  isWallet: boolean;
  onPressBackOrder: () => void;
  onPressbackHome: () => void;
  goRestaurantDetail: () => void;
  onChangeIsFavoriteValue: () => void;
}

export function CheckoutSuccesView({ data: order, ...on }: CheckoutSuccesViewProps) {
  const t = useTranslate();
  const { top } = useSafeAreaInsets();
  const placed: Order = {
    statusInfo: {
      status: OrderStatusCodeEnum.OrderReceived,
      description: t('orderDetail.statusOrderReceived'),
    },
  };

  return (
    <View style={[cardStyles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <Heading textAlign="center">{(order ?? placed).statusInfo?.description}</Heading>
      </View>
      <ScrollView contentContainerStyle={cardStyles.cards}>
        {order ? (
          <OrderCards order={order} {...on} />
        ) : (
          <OrderStatus order={placed} isWallet={on.isWallet} />
        )}
      </ScrollView>
      <MainButton
        text={t('checkout.success.buttonText')}
        onPress={on.onPressBackOrder}
        second={{ text: t('checkout.backToHomeScreen'), onPress: on.onPressbackHome }}
      />
    </View>
  );
}

type OrderCardsProps = { order: Order } & Omit<CheckoutSuccesViewProps, 'data'>;

function OrderCards({ order, merchant, isWallet, ...on }: OrderCardsProps) {
  const t = useTranslate();
  const isDelivery = merchant === MerchantEnum.Delivery;
  const { storeInfo, userInfo, basketInfo } = order;

  return (
    <>
      <OrderStatus order={order} isWallet={isWallet} />
      <OrderDetailRestaurantCard
        {...restaurantOf(order, merchant)}
        cardTitle={t('orderDetail.restaurant')}
        description={isDelivery ? userInfo?.openAddress : storeInfo?.address}
        onFavorite={on.onChangeIsFavoriteValue}
        onPress={on.goRestaurantDetail}
      />
      <RenderProducts
        order={order}
        hasNote={!order.isQrOrder}
        hasReceiveType={merchant === MerchantEnum.Pickup}
      />
      {isDelivery && (
        <OrderDetailDelivery
          addressTitle={userInfo?.addressName}
          addressDescription={userInfo?.openAddress}
        />
      )}
      <OrderPayments order={order} iconOf={getPaymentIcon} />
      <OrderDetailSummary {...costsOf(order, merchant)} discount={basketInfo?.campaign?.amount} />
    </>
  );
}

/** Older orders name the wallet by its code. */
const paymentIcons: Record<string, IconName | undefined> = {
  VeskoPay: 'wallet',
  Wallet: 'wallet',
  VeskoPara: 'star',
};

const getPaymentIcon = ({ paymentTypeName = '' }: OrderPayment): IconName =>
  paymentIcons[paymentTypeName] ?? 'card';

const styles = StyleSheet.create({
  header: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
});
