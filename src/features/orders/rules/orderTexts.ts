import type { Order } from '../data/order';

/** What a delivery from this restaurant takes: "Min 150 TL · 35 dk". */
export const deliveryTerms = ({ storeInfo }: Order): string => {
  const { minimumBasketAmount, averageDeliveryTime } = storeInfo?.deliveryInfo ?? {};
  return `Min ${minimumBasketAmount} TL · ${averageDeliveryTime} dk`;
};

export const logoOf = ({ brandInfo }: Order): string | undefined =>
  brandInfo?.b2BInfo?.brandLogo || brandInfo?.b2BInfo?.brandImage;
