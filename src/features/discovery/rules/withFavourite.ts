import type { QueryKey } from '@tanstack/react-query';

import {
  type Merchant,
  MerchantEnum,
  MerchantOrderOperationTypeEnum as OperationType,
} from '#/services/channel/merchant';

export interface Favourite {
  storeId: string;
  isFavorite: boolean;
  /** The current channel. */
  merchant: Merchant;
  pickupSalesChannelId: string;
}

interface ListedStore {
  id?: string;
  isFavorite?: boolean;
  orderOperationType?: OperationType;
}

/** A restaurant's own page, or an order with the restaurant it came from. */
interface Detail extends ListedStore {
  orderOperationInfos?: { salesChannelId: string }[];
  storeInfo?: ListedStore;
  salesChannelId?: string;
}

interface Answer {
  data?: ListedStore[] | Detail | null;
}

/** What the cache holds of restaurants: one answer, or the pages of a list. */
export type CachedRestaurants = Answer | { pages: Answer[] };

/**
 * A cached answer after a restaurant was liked, or no longer is. What people like belongs to a channel: lists
 * whose key names another one keep their mark.
 */
export function withFavourite(
  queryKey: QueryKey,
  cached: CachedRestaurants,
  { storeId, isFavorite, merchant, pickupSalesChannelId }: Favourite,
): CachedRestaurants {
  const marked = <S extends ListedStore>(store: S, type = store.orderOperationType): S =>
    store.id === storeId &&
    Boolean(store.isFavorite) !== isFavorite &&
    isOfChannel(queryKey, merchant, type)
      ? { ...store, isFavorite }
      : store;
  const channelType = (salesChannelId?: string) =>
    salesChannelId === pickupSalesChannelId ? OperationType.Pickup : OperationType.Delivery;

  const inDetail = (detail: Detail): Detail => {
    const { orderOperationInfos, storeInfo, salesChannelId } = detail;
    if (orderOperationInfos)
      return marked(detail, channelType(orderOperationInfos[0]?.salesChannelId));
    return storeInfo
      ? { ...detail, storeInfo: marked(storeInfo, channelType(salesChannelId)) }
      : detail;
  };
  const inAnswer = ({ data, ...answer }: Answer): Answer => ({
    ...answer,
    data: Array.isArray(data) ? data.map((store) => marked(store)) : data && inDetail(data),
  });

  return 'pages' in cached ? { ...cached, pages: cached.pages.map(inAnswer) } : inAnswer(cached);
}

/** Whether an entry of this kind, in an answer under this key, shows what is liked in the current channel. */
function isOfChannel(key: QueryKey, merchant: Merchant, type?: OperationType): boolean {
  const { Delivery, Pickup, Split } = MerchantEnum;
  const isPickup = type === OperationType.Pickup;
  switch (merchant) {
    case Pickup:
      return !key.includes(Delivery) && (!key.includes(Split) || isPickup);
    case Delivery:
      return !key.includes(Pickup) && (!key.includes(Split) || !isPickup);
    default:
      if (!key.includes(Pickup) && !key.includes(Delivery)) return true;
      return (
        (key.includes(Delivery) && type === OperationType.Delivery) ||
        (key.includes(Pickup) && isPickup)
      );
  }
}
