import type { Campaign, CampaignStores } from '../../src/features/campaigns/data/campaign';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { RunningCampaign } from './campaigns';

/** A campaign as the app reads it. */
export function campaignRecord(campaign: RunningCampaign, index: number): Campaign {
  const { id, title, description, picture, salesChannelIds, startDate, endDate } = campaign;
  return {
    id,
    campaignInfo: {
      headerName: title,
      detailHeaderName: title,
      campaignInfo: description,
      imageUri: `picture:campaigns/${picture}.webp`,
      detailImageUri: `picture:campaigns/${picture}.webp`,
      smallSizeImageUri: `picture:campaigns/${picture}-small.webp`,
      externalInfo: campaign.code ? { id: campaign.code } : undefined,
      externalInfos: campaign.code ? [{ id: campaign.code }] : undefined,
      lotteryEnabled: campaign.drawEntries !== undefined,
      lotteryCampaign: {
        campaigns: [{ campaignId: campaign.code, count: campaign.drawEntries ?? 0 }],
      },
      segmentType: campaign.isEverywhere ? 'All' : 'Selected',
      personCount: undefined,
      pricePerPerson: undefined,
      buttonName: undefined,
      ...campaign.more,
    },
    campaignSchedule: [{ startDate, endDate }],
    campaignTerms: [
      { headerName: 'Kampanya koşulları', description },
      {
        headerName: 'Başka kampanyalarla birleşir mi?',
        description: 'Bir siparişte tek bir kampanya ya da kupon kullanılabilir.',
      },
    ],
    brandProducts: campaign.brands,
    deliveryInfo: salesChannelIds.includes(CHANNEL_IDS.Delivery) ? storesOf(campaign) : undefined,
    pickupInfo: salesChannelIds.includes(CHANNEL_IDS.Pickup) ? storesOf(campaign) : undefined,
    salesChannelIds,
    isUserSpecialCampaign: campaign.userId !== undefined,
    rowNumber: index + 1,
  };
}

const storesOf = ({ storeIds }: RunningCampaign): CampaignStores => ({
  storeSpecific: storeIds.length > 0,
  storeIds,
});
