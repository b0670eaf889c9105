import type { MerchantType } from './merchant';

/** One way to order that the operator offers. */
export interface SalesChannel {
  salesChannelId: string;
  salesChannelCode: MerchantType;
  salesChannelName?: string;
  /** An inactive channel is shown greyed and cannot be chosen. */
  isActive?: boolean;
  /** Whether the start screen has a card for it. */
  isDisplay?: boolean;
  description?: string;
  image?: string;
}
