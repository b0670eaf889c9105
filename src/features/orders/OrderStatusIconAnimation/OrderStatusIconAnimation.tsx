import { StyleSheet } from 'react-native';

import { Animation } from '#/platform/Animation';
import type { AnimationFile } from '#/platform/Animation.types';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { animations } from '#/ui/Animation/animations';

import type { OrderStatusInfo } from '../data/order';

type StatusAnimations = Partial<Record<string, AnimationFile>>;

const deliverAnimation: StatusAnimations = {
  [OrderStatusCodeEnum.OrderReceived]: animations.delivery_received,
  [OrderStatusCodeEnum.OrderAwaitingConfirmation]: animations.delivery_received,
  [OrderStatusCodeEnum.OrderPreparing]: animations.delivery_getting_ready,
  [OrderStatusCodeEnum.OrderForwardedToRestaurant]: animations.delivery_getting_ready,
  [OrderStatusCodeEnum.RestaurantPreparedOrder]: animations.delivery_getting_ready,
  [OrderStatusCodeEnum.OrderOnTheWay]: animations.delivery_on_the_way,
  [OrderStatusCodeEnum.Delivered]: animations.delivery_received,
};

const pickupAnimation: StatusAnimations = {
  [OrderStatusCodeEnum.OrderReceived]: animations.pick_up_received,
  [OrderStatusCodeEnum.OrderAwaitingConfirmation]: animations.pick_up_received,
  [OrderStatusCodeEnum.OrderPreparing]: animations.pick_up_getting_ready,
  [OrderStatusCodeEnum.OrderForwardedToRestaurant]: animations.pick_up_getting_ready,
  [OrderStatusCodeEnum.RestaurantPreparedOrder]: animations.pick_up_getting_ready,
  [OrderStatusCodeEnum.Delivered]: animations.pick_up_received,
};

/** Channels and statuses that are missing have no animation. */
const animationsOf: Partial<Record<Merchant, StatusAnimations>> = {
  [MerchantEnum.Delivery]: deliverAnimation,
  [MerchantEnum.Pickup]: pickupAnimation,
};

interface OrderStatusIconAnimationProps {
  /** The code may come as a number or as its text. */
  statusInfo?: Omit<OrderStatusInfo, 'status'> & { status?: number | string };
  merchant: Merchant;
}

/** Where an order stands, as a small moving picture. */
export function OrderStatusIconAnimation({ statusInfo, merchant }: OrderStatusIconAnimationProps) {
  const animation = animationsOf[merchant]?.[statusInfo?.status ?? ''];
  return animation ? <Animation source={animation} style={styles.animation} /> : null;
}

const styles = StyleSheet.create({ animation: { width: 44, height: 44 } });
