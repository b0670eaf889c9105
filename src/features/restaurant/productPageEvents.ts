import {
  adjustEventForViewItem,
  adjustEventForViewItemDorvel,
  adjustEventForViewItemPikaro,
} from '#/analytics/adjust';
import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareProductInfoParamsForEvents } from '#/analytics/parameters/product';
import { isSameRecommendationID } from '#/features/basket/data/recommendation';
import { quietly } from '#/platform/attempt';
import { logEvent } from '#/platform/eventAnalytics';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { Product } from './data/product';

const PRODUCT_PAGE = 'Item Detail Page';

export const viewItemEvent = quietly(
  (
    merchant: Merchant,
    product: Product | undefined,
    isLoggedIn?: boolean,
    uid?: string,
    search?: string,
  ) => {
    viewItemEventForFullstory(merchant, product, isLoggedIn);
    viewItemEventForFirebase(merchant, product, isLoggedIn, search);
    adjustEventForViewItem(uid, product?.productId);
    if (merchant === MerchantEnum.Pickup) adjustEventForViewItemPikaro(uid, product?.productId);
    if (merchant === MerchantEnum.Delivery) adjustEventForViewItemDorvel(uid, product?.productId);
  },
);

export const viewItemEventForFullstory = (
  merchant: Merchant,
  product?: Product,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('view_item', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PRODUCT_PAGE),
    ...prepareProductInfoParamsForEvents(product),
  });

export const viewItemEventForFirebase = (
  merchant: Merchant,
  product?: Product,
  isLoggedIn?: boolean,
  search?: string,
): void =>
  logEvent('view_item', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    item_list_id: product?.productId,
    item_list_name: product?.name,
    currency: 'TRY',
    value: firstPriceOf(product),
    restaurant_id: product?.merchantInfo?.id,
    searched_term: search,
    items: [
      {
        ...itemFields(product),
        item_category2: '',
        item_category4: isSameRecommendationID(product?.productId),
      },
    ],
  });

export const itemShareEvent = quietly(
  (merchant: Merchant, isLoggedIn: boolean | undefined, product?: Product) => {
    fullstoryEvent('item_share', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PRODUCT_PAGE),
      restaurant_name: product?.merchantInfo?.name,
      brand_name: product?.brandInfo?.name,
      restaurant_id: product?.merchantInfo?.id,
      item_id: product?.productId,
      item_name: product?.name,
      item_price: firstPriceOf(product),
    });
    logEvent('item_share', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      ...itemFields(product),
      // The services know it with its blank.
      item_category2: ' ',
      item_category4: 'Default',
    });
  },
);

const firstPriceOf = (product?: Product) => product?.pricesBasedOnSalesChannel?.[0]?.price;

const itemFields = (product?: Product) => ({
  item_id: product?.productId,
  item_name: product?.name,
  item_brand: product?.brandInfo?.name,
  item_category: '',
  item_category3: '',
  item_category5: 'Ürün Detay',
  item_variant: (product?.choiceGroups ?? [])
    .flatMap(({ choiceItems = [] }) => choiceItems.map(({ name }) => name))
    .join(', '),
  price: firstPriceOf(product),
});

export const itemOptionClickEvent = (
  merchant: Merchant,
  groupId: string,
  groupName: string | undefined,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('item_option_clicked', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PRODUCT_PAGE),
    clicked_option_id: groupId,
    clicked_option_title: groupName,
  });

export const itemOptionChangedEvent = (
  merchant: Merchant,
  option: { id: string; name?: string },
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('item_option_changed', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PRODUCT_PAGE),
    updated_option_id: option.id,
    updated_option_title: option.name,
  });
