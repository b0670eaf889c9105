/** An offer of the operator to its customers. Any block and any field may be missing. */
export interface Campaign {
  id?: string | number;
  campaignInfo?: CampaignInfo;
  /** Only the first period counts. */
  campaignSchedule?: CampaignPeriod[];
  campaignTerms?: { headerName?: string; description?: string }[];
  /** The brands that take part, and which of their products. */
  brandProducts?: { brandId?: string; productIds?: string[] }[];
  /** Present exactly when the campaign applies to home delivery. */
  deliveryInfo?: CampaignStores;
  /** Present exactly when the campaign applies to take-away. */
  pickupInfo?: CampaignStores;
  salesChannelIds?: string[];
  /** Made for this user alone. */
  isUserSpecialCampaign?: boolean;
  rowNumber?: number;
}

export interface CampaignInfo {
  headerName?: string;
  imageUri?: string;
  /** The small banner; a restaurant's page shows only campaigns that have one. */
  smallSizeImageUri?: string;
  detailImageUri?: string;
  detailHeaderName?: string;
  /** What the campaign is about. */
  campaignInfo?: string;
  personCount?: number;
  /** In lira. */
  pricePerPerson?: number;
  /** Another label for the main button of the campaign's page. */
  buttonName?: string;
  /** Where that button leads instead of the campaign's restaurants. */
  mobileRouteLinks?: string[];
  /** The code under which carts and orders know the campaign. */
  externalInfo?: { id?: string };
  /** Every code that belongs to the campaign. */
  externalInfos?: { id?: string }[];
  lotteryEnabled?: boolean;
  /** The draw entries that the user has earned, by campaign code. */
  lotteryCampaign?: { campaigns?: { campaignId?: string; count?: number }[] };
  /** "All": every restaurant takes part. */
  segmentType?: string;
}

/** Days as "2027-01-31". */
export interface CampaignPeriod {
  startDate?: string;
  endDate?: string;
}

export interface CampaignStores {
  /** Only some restaurants of the brands take part. */
  storeSpecific?: boolean;
  /** The restaurants that take part; an empty list means all of the brands' restaurants. */
  storeIds?: string[];
}

/** A campaign's product as one restaurant sells it. */
export interface CampaignProduct {
  productId?: string;
  storeId?: string;
  name?: string;
  price?: number;
  imageUri?: string;
  currency?: string;
}

/** Which channels' campaigns a list or a count is about. */
export enum CampaignChannelFilterEnum {
  Default = 0,
  Dorvel = 1,
  Pikaro = 2,
  SplitQr = 3,
  PikaroAndQr = 4,
  PikaroQr = 5,
  DorvelQr = 6,
  DorvelAndQr = 7,
}

/** How campaign and coupon pages name themselves to the restaurant pages and in events. */
export const CampaignsAndCouponPageName = { campaign: 'Campaign', coupon: 'Coupon' } as const;

/**
 * Where a campaign or coupon page was opened from. From the checkout the pages choose what the order uses;
 * from everywhere else they are for browsing.
 */
export const CampaignAndCouponsFromPageEnums = {
  Split: 'Split',
  Delivery: 'Delivery',
  Pickup: 'Pickup',
  Checkout: 'Checkout',
  ProfileWithoutChannel: 'ProfileWithoutChannel',
  Profile: 'Profile',
  RestaurantDetail: 'RestaurantDetail',
  WalletAccount: 'WalletAccount',
} as const;
