import type { MerchantType } from './merchant';

/** By which the back end names a channel, as "10". There is none while no channel is chosen. */
export type SalesChannelId = string | undefined;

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
