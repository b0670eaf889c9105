import { CAMPAIGNS } from '#/services/query/sharedKeys';

export const CUSTOMER_CAMPAIGNS = 'CUSTOMER_CAMPAIGNS';
export const CAMPAIGN_PRODUCT_MULTI_STORES = 'CAMPAIGN_PRODUCT_MULTI_STORES';

type Part = string | number | null | undefined;
type Ids = readonly (string | number)[] | undefined;

const text = (part: Part) => (part === undefined || part === null ? '' : String(part));
const list = (ids: Ids) => ids?.join(',') ?? '';

/** Where campaign and coupon answers lie in the cache. A new address invalidates them all. */
export const campaignKeyFactory = {
  all: [CAMPAIGNS],

  getCampaigns: (type?: Part) => [CAMPAIGNS, text(type)],

  /** Absent values become a text that no real value has, so the count can run before a place is known. */
  getCampaignCount: (channelId?: Part, latitude?: Part, longitude?: Part, channel?: Part) => [
    CAMPAIGNS,
    String(channelId),
    String(latitude),
    String(longitude),
    String(channel),
  ],

  getCampaignProductMultiStore: (productIds?: Ids, storeIds?: Ids, channelId?: Part) => [
    CAMPAIGNS,
    CAMPAIGN_PRODUCT_MULTI_STORES,
    list(productIds),
    list(storeIds),
    text(channelId),
  ],

  /** The key's order is not that of the arguments: the channel's id stands before its filter. */
  getCustomerCampaigns: (
    brandId?: Part,
    channelFilter?: Part,
    channelId?: Part,
    searchText?: Part,
    campaignIds?: Ids,
    filterType?: Part,
    ids?: Part,
    fromPage?: Part,
  ) => [
    CAMPAIGNS,
    CUSTOMER_CAMPAIGNS,
    text(brandId),
    text(channelId),
    text(channelFilter),
    text(searchText),
    list(campaignIds),
    text(filterType),
    text(ids),
    text(fromPage),
  ],

  getCoupon: (channelId?: Part, couponCodes?: Ids, ids?: Part, fromPage?: Part) => [
    CAMPAIGNS,
    text(channelId),
    list(couponCodes),
    text(ids),
    text(fromPage),
  ],
};
