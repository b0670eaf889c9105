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

/** The first member says how a coupon's discount reads, the second marks a new coupon of loyalty money. */
export enum CouponTypeEnums {
  DISCOUNT = 1,
  VP = 2,
}
