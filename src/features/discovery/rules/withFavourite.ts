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

/** What the cache holds of restaurants: one answer, or the pages of a list. */
export type CachedRestaurants =
  { data?: ListedStore[] | Detail | null } | { pages: { data?: ListedStore[] | null }[] };

/**
 * A cached answer after a restaurant was liked, or no longer is. What people like belongs to a channel: lists
 * whose key names another one keep their mark. An answer without the restaurant comes back as it is.
 */
export function withFavourite(
  queryKey: QueryKey,
  cached: CachedRestaurants,
  favourite: Favourite,
): CachedRestaurants {
  const { storeId, isFavorite, merchant, pickupSalesChannelId } = favourite;
  const isMeant = (store: ListedStore, type = store.orderOperationType) =>
    store.id === storeId &&
    Boolean(store.isFavorite) !== isFavorite &&
    isOfChannel(queryKey, merchant, type);
  const marked = <S extends ListedStore>(store: S): S => ({ ...store, isFavorite });
  const channelType = (salesChannelId?: string) =>
    salesChannelId === pickupSalesChannelId ? OperationType.Pickup : OperationType.Delivery;

  const inList = (stores: ListedStore[]) =>
    stores.some((store) => isMeant(store))
      ? stores.map((store) => (isMeant(store) ? marked(store) : store))
      : stores;

  const inDetail = (detail: Detail): Detail => {
    const { orderOperationInfos, storeInfo, salesChannelId } = detail;
    if (orderOperationInfos) {
      const type = channelType(orderOperationInfos[0]?.salesChannelId);
      return isMeant(detail, type) ? marked(detail) : detail;
    }
    return storeInfo && isMeant(storeInfo, channelType(salesChannelId))
      ? { ...detail, storeInfo: marked(storeInfo) }
      : detail;
  };

  if ('pages' in cached) {
    const pages = cached.pages.map((page) => withData(page, page.data && inList(page.data)));
    return pages.some((page, index) => page !== cached.pages[index])
      ? { ...cached, pages }
      : cached;
  }
  const { data } = cached;
  return withData(cached, Array.isArray(data) ? inList(data) : data && inDetail(data));
}

const withData = <A extends { data?: unknown }>(answer: A, data: A['data']): A =>
  data === answer.data ? answer : { ...answer, data };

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
