export enum WidgetCodeEnum {
  campaign = 1,
  kitchen = 2,
  nearRestaurant = 3,
  popularRestaurant = 4,
  freeDelivery = 5,
  lastOrder = 6,
  activeOrder = 7,
  eatAndWin = 8,
  gourmetRestaurant = 9,
  fastDelivery = 10,
  nearForX = 11,
  qrRestaurant = 12,
  restaurantDiscover = 13,
  yummyGift = 14,
  spendAndWin = 16,
}

/** The pages that the back end knows. Take-away pages serve every channel but delivery. */
export const WidgetType = {
  LOGIN_SPLIT: 'login-split',
  NON_LOGIN_SPLIT: 'non-login-split',
  LOGIN_DELIVERY: 'login-delivery',
  NON_LOGIN_DELIVERY: 'non-login-delivery',
  LOGIN_PICK_UP: 'login-pick-up',
  NON_LOGIN_PICK_UP: 'non-login-pick-up',
} as const;
export type WidgetType = (typeof WidgetType)[keyof typeof WidgetType];
