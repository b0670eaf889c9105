import type { CampaignInfo } from '../../src/features/campaigns/data/campaign';
import { CampaignChannelFilterEnum as Filter } from '../../src/services/enums/campaignEnums';
import { type Clock, dayOf } from '../core/clock';
import { folded } from '../core/folded';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { Terms } from './terms';

/** An offer of the operator: what customers read about it, and what it does to their baskets. */
export interface RunningCampaign extends Terms {
  id: string;
  /** What carts name it by. Without one it cannot be chosen for an order. */
  code?: string;
  title: string;
  description: string;
  /** A file of pictures/campaigns, without its ending. */
  picture: string;
  /** Days as "2027-01-31"; the last one still counts. */
  startDate: string;
  endDate: string;
  /** Every restaurant takes part. */
  isEverywhere: boolean;
  /** For one user alone. */
  userId?: string;
  /** How many entries of the draw its customers have earned. */
  drawEntries?: number;
  more?: Pick<
    CampaignInfo,
    'personCount' | 'pricePerPerson' | 'buttonName' | 'mobileRouteLinks' | 'smallSizeImageUri'
  >;
}

export interface CampaignSearch {
  ids: string[];
  /** Only campaigns with these codes. */
  codes?: string[];
  text: string;
  brandStores: { brandId: string; storeIds: string[] }[];
  /** Leave out what every restaurant offers. */
  isStoreSpecific: boolean;
  salesChannelId: string;
  channelFilter?: Filter;
}

export class Campaigns {
  private readonly all: RunningCampaign[] = [];

  constructor(private readonly clock: Clock) {}

  add(...campaigns: RunningCampaign[]): void {
    this.all.push(...campaigns);
  }

  /** Everything that this user, or a guest, can take part in today. */
  openTo(userId: string | undefined): RunningCampaign[] {
    const today = dayOf(this.clock.now());
    return this.all.filter(
      (one) =>
        one.startDate <= today && today <= one.endDate && (!one.userId || one.userId === userId),
    );
  }

  search(userId: string | undefined, search: CampaignSearch): RunningCampaign[] {
    return this.openTo(userId).filter((one) => matches(one, search));
  }
}

function matches(campaign: RunningCampaign, search: CampaignSearch): boolean {
  const { ids, codes, text, brandStores, isStoreSpecific } = search;
  if (ids.length > 0) return ids.includes(campaign.id);
  return (
    (!codes || (campaign.code !== undefined && codes.includes(campaign.code))) &&
    !(isStoreSpecific && campaign.isEverywhere) &&
    runsIn(campaign, search) &&
    (brandStores.length === 0 || brandStores.some((place) => takesPart(campaign, place))) &&
    folded(`${campaign.title} ${campaign.description}`).includes(folded(text))
  );
}

const { Delivery, Pickup, QR } = CHANNEL_IDS;

const FILTERED_CHANNELS: Record<Filter, string[]> = {
  [Filter.Default]: [Delivery, Pickup, QR],
  [Filter.Dorvel]: [Delivery],
  [Filter.Pikaro]: [Pickup],
  [Filter.SplitQr]: [QR],
  [Filter.PikaroQr]: [QR],
  [Filter.DorvelQr]: [QR],
  [Filter.PikaroAndQr]: [Pickup, QR],
  [Filter.DorvelAndQr]: [Delivery, QR],
};

/** Where a channel filter comes with a channel's id, the id is only the one that the app falls back on. */
function runsIn({ salesChannelIds }: RunningCampaign, search: CampaignSearch): boolean {
  const { channelFilter, salesChannelId } = search;
  if (channelFilter === undefined)
    return !salesChannelId || salesChannelIds.includes(salesChannelId);
  const channels = FILTERED_CHANNELS[channelFilter] ?? FILTERED_CHANNELS[Filter.Default];
  return channels.some((id) => salesChannelIds.includes(id));
}

const takesPart = (
  { brands, storeIds }: RunningCampaign,
  place: CampaignSearch['brandStores'][number],
) =>
  brands.some(({ brandId }) => brandId === place.brandId) &&
  (storeIds.length === 0 ||
    place.storeIds.length === 0 ||
    place.storeIds.some((id) => storeIds.includes(id)));
