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
  getCampaignCount: (salesChannelId?: Part, latitude?: Part, longitude?: Part, merchant?: Part) => [
    CAMPAIGNS,
    String(salesChannelId),
    String(latitude),
    String(longitude),
    String(merchant),
  ],

  getCampaignProductMultiStore: (productIds?: Ids, storeIds?: Ids, salesChannelId?: Part) => [
    CAMPAIGNS,
    CAMPAIGN_PRODUCT_MULTI_STORES,
    list(productIds),
    list(storeIds),
    text(salesChannelId),
  ],

  /** The key's order is not that of the arguments: the channel's id stands before its filter. */
  getCustomerCampaigns: (
    brandId?: Part,
    channelFilter?: Part,
    salesChannelId?: Part,
    searchText?: Part,
    campaignIds?: Ids,
    filterType?: Part,
    ids?: Part,
    fromPage?: Part,
  ) => [
    CAMPAIGNS,
    CUSTOMER_CAMPAIGNS,
    text(brandId),
    text(salesChannelId),
    text(channelFilter),
    text(searchText),
    list(campaignIds),
    text(filterType),
    text(ids),
    text(fromPage),
  ],

  getCoupon: (salesChannelId?: Part, couponCodes?: Ids, ids?: Part, fromPage?: Part) => [
    CAMPAIGNS,
    text(salesChannelId),
    list(couponCodes),
    text(ids),
    text(fromPage),
  ],
};
