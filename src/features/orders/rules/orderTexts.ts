import type { Order, OrderItem } from '../data/order';

/** What a delivery from this restaurant takes: "Min 150 TL · 35 dk". */
export const deliveryTerms = ({ storeInfo }: Order): string => {
  const { minimumBasketAmount, averageDeliveryTime } = storeInfo?.deliveryInfo ?? {};
  return [
    minimumBasketAmount !== undefined && `Min ${minimumBasketAmount} TL`,
    averageDeliveryTime !== undefined && `${averageDeliveryTime} dk`,
  ]
    .filter(Boolean)
    .join(' · ');
};

/** What was ordered, in one line: "2xLahmacun, Ayran". The caller says from which number on they are counted. */
export const itemNames = (items: OrderItem[] = [], countsFrom: number): string =>
  items
    .flatMap(({ quantity = 0, productName }) => {
      if (!productName) return [];
      return quantity >= countsFrom ? `${quantity}x${productName}` : productName;
    })
    .join(', ');

export const logoOf = ({ brandInfo }: Order): string | undefined =>
  brandInfo?.b2BInfo?.brandLogo || brandInfo?.b2BInfo?.brandImage;
