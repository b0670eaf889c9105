import { type Merchant, MerchantEnum, MerchantType } from '#/services/channel/merchant';
import { CampaignChannelFilterEnum } from '#/services/enums/campaignEnums';

type CampaignTab = 'All' | MerchantType;

const ALL_OF_CHANNEL: Record<Merchant, CampaignChannelFilterEnum> = {
  [MerchantEnum.Split]: CampaignChannelFilterEnum.Default,
  [MerchantEnum.Pickup]: CampaignChannelFilterEnum.PikaroAndQr,
  [MerchantEnum.Delivery]: CampaignChannelFilterEnum.DorvelAndQr,
  [MerchantEnum.QR]: CampaignChannelFilterEnum.Default,
};

const QR_OF_CHANNEL: Record<Merchant, CampaignChannelFilterEnum> = {
  [MerchantEnum.Split]: CampaignChannelFilterEnum.SplitQr,
  [MerchantEnum.Pickup]: CampaignChannelFilterEnum.PikaroQr,
  [MerchantEnum.Delivery]: CampaignChannelFilterEnum.DorvelQr,
  [MerchantEnum.QR]: CampaignChannelFilterEnum.Default,
};

/** Which campaigns a list asks for: those of one channel's tab, seen from the current channel. */
export function getCampaignChannelFilter(
  merchant: Merchant,
  tab?: CampaignTab,
): CampaignChannelFilterEnum {
  if (tab === MerchantType.Delivery) return CampaignChannelFilterEnum.Dorvel;
  if (tab === MerchantType.Pickup) return CampaignChannelFilterEnum.Pikaro;
  if (tab === 'All') return ALL_OF_CHANNEL[merchant];
  if (tab === MerchantType.QR) return QR_OF_CHANNEL[merchant];
  return CampaignChannelFilterEnum.Default;
}
