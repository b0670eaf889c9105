/** The two looks of the app. Not the channels themselves: everything but take-away looks like delivery. */
export enum MerchantLook {
  delivery = 0,
  pickup = 1,
}
