import { translate } from '#/i18n/translate';
import { type Merchant, MerchantEnum, MerchantType } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';

export interface CampaignTab {
  label: string;
  code: 'All' | MerchantType;
  /** What the list's request names. */
  channelId?: string;
}

/** The tabs over the campaigns seen from a channel, which has one of its own for all of them. */
export function createTabs(
  merchant: Merchant,
  channels: SalesChannel[] = [],
  salesChannelId?: string,
): CampaignTab[] {
  const all: CampaignTab = {
    label: translate('filter.allText'),
    code: 'All',
    channelId: salesChannelId,
  };
  if (merchant === MerchantEnum.Delivery) return [all];
  return [
    all,
    ...channels
      .filter(
        ({ salesChannelCode }) =>
          merchant !== MerchantEnum.Pickup || salesChannelCode !== MerchantType.Delivery,
      )
      .map((channel) => ({
        label: channel.salesChannelName ?? '',
        code: channel.salesChannelCode,
        channelId:
          channel.salesChannelCode === MerchantType.QR ? salesChannelId : channel.salesChannelId,
      })),
  ];
}
