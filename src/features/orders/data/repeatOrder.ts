import type { CartBlock } from '#/features/basket/data/cart';
import type { ResponseResult } from '#/services/enums/responseResult';

/** What the user has agreed to stands true; the request is then sent again as a whole. */
export interface RepeatOrderRequest {
  orderId?: string;
  /** The id of the order's sales channel. */
  channel?: string;
  isDeleteCartApprove: boolean;
  isLocationDistanceConfirmed: boolean;
  isScheduledOrderApprove: boolean;
  /** For take-away orders, once a position is known. */
  latitude?: number;
  longitude?: number;
}

export interface RepeatOrderResult {
  responseResult?: ResponseResult;
  cart?: CartBlock | null;
}
