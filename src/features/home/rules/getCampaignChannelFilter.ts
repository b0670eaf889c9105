import type { Merchant, MerchantType } from '#/services/channel/merchant';
import { CampaignChannelFilterEnum as Filter } from '#/services/enums/campaignEnums';

type CampaignTab = 'All' | MerchantType;

/** The tabs that show something else in each channel. */
const FILTERS: Record<Merchant, Partial<Record<CampaignTab, Filter>>> = {
  Split: { QR: Filter.SplitQr },
  Pickup: { All: Filter.PikaroAndQr, QR: Filter.PikaroQr },
  Delivery: { All: Filter.DorvelAndQr, QR: Filter.DorvelQr },
  QR: {},
};

/** Which campaigns a list asks for: those of one channel's tab, seen from the current channel. */
export function getCampaignChannelFilter(merchant: Merchant, tab?: CampaignTab): Filter {
  if (tab === 'Delivery') return Filter.Dorvel;
  if (tab === 'Pickup') return Filter.Pikaro;
  return (tab && FILTERS[merchant][tab]) ?? Filter.Default;
}
