import type { Position } from '#/platform/position.types';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { fromBottom, noHeader, noSwipeBack, type RouteEntries } from '#/ui/Screen/routes';

import type { OrderRating } from './data/rating';

export interface OrdersRoutes {
  OrderRate: { pointInfo?: OrderRating };
  OrderReview: { orderId: string; salesChannelCode?: string; merchant?: string };
  OrderDetail: { orderId: string; merchant: string; salesChannelCode?: string };
  CheckoutSuccess: { orderId: string };
  ProfileOrders: { fromScreen?: string };
  /** The place is the address of the order. */
  CourierTracking: Partial<Position> & { orderId: string };
}

export const ordersRoutes: RouteEntries<OrdersRoutes> = {
  OrderRate: {
    screen: lazyScreen(() => import('./OrderRate/OrderRateScreen')),
    title: 'orderRate.title',
    params: { backIconSource: 'clear' },
    options: fromBottom,
    isPrivate: false,
  },
  OrderReview: {
    screen: lazyScreen(() => import('./OrderReview/OrderReviewScreen')),
    title: 'orderReview.title',
    params: { backIconSource: 'clear' },
    options: fromBottom,
    isPrivate: false,
  },
  OrderDetail: {
    screen: lazyScreen(() => import('./OrderDetail/OrderDetailScreen')),
    title: 'orderDetail.title',
    isPrivate: false,
  },
  CheckoutSuccess: {
    screen: lazyScreen(() => import('./CheckoutSuccess/CheckoutSuccessScreen')),
    options: { ...noHeader, ...noSwipeBack },
    isPrivate: false,
  },
  ProfileOrders: {
    screen: lazyScreen(() => import('./Orders/OrdersScreen')),
    title: 'orders.title',
    isPrivate: false,
  },
  CourierTracking: {
    screen: lazyScreen(() => import('./CourierTracking/CouriertrackingScreen')),
    title: 'courierTracking.title',
    isPrivate: false,
  },
};
