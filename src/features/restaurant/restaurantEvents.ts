import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareProductDataForFirebase } from '#/analytics/parameters/product';
import {
  prepareRestaurantParamsWithRestaurantDetail,
  type StoreCampaigns,
} from '#/analytics/parameters/restaurant';
import type { Cart } from '#/features/basket/data/cart';
import { quietly } from '#/platform/attempt';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { CatalogProduct, CatalogTab } from './data/storeCatalog';
import type { StoreDetail } from './data/storeDetail';

const LISTING_PAGE = 'Item Listing Page';
const DETAIL_PAGE = 'Restaurant Detail Page';

/** What events know of where they happen. */
interface Scene {
  merchant: Merchant;
  isLoggedIn?: boolean;
  restaurant?: StoreDetail;
}

interface ViewedList extends Scene {
  /** The list in which the restaurant was found. */
  slug?: string;
  menu: CatalogTab[];
  campaigns?: StoreCampaigns;
  couponCode?: string | null;
}

export const viewItemListEvent = quietly(
  ({ merchant, isLoggedIn, restaurant, slug, menu, campaigns, couponCode }: ViewedList) => {
    fullstoryEvent('view_item_list', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, LISTING_PAGE),
      ...prepareRestaurantParamsWithRestaurantDetail(
        restaurant,
        slug,
        true,
        campaigns,
        couponCode ?? undefined,
      ),
    });
    logEvent('view_item_list', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      ...prepareRestaurantParamsWithRestaurantDetail(restaurant, slug),
      items: prepareProductDataForFirebase(menu, restaurant),
    });
  },
);

interface SelectedItem extends Scene {
  product: CatalogProduct;
  tab?: CatalogTab;
  tabIndex: number;
  isFromTheCartScreen?: boolean;
  slug?: string;
}

/** The section that events name is the one at the tab's own position. */
export const selectItemEvent = quietly(
  ({
    merchant,
    isLoggedIn,
    restaurant,
    product,
    tab,
    tabIndex,
    isFromTheCartScreen,
    slug,
  }: SelectedItem) => {
    const section = tab?.data[tabIndex];
    const page = isFromTheCartScreen ? 'Cart Page' : LISTING_PAGE;
    fullstoryEvent('select_item', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
      ...prepareRestaurantParamsWithRestaurantDetail(restaurant, slug, true),
      item_category_id: tab?.id,
      item_category_name: tab?.label,
      item_category_index: tabIndex,
      item_subcategory_id: section?.id,
      item_subcategory_name: section?.label ?? null,
      item_id: product.id,
      item_name: product.productName,
      item_price: product.price,
      item_has_image: Boolean(product.imageUrl),
      searched_term: product.search,
    });
    const brand = restaurant?.brandInfo?.brandName;
    logEvent('select_item', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      restaurant_id: restaurant?.id,
      searched_term: '',
      brand_name: brand,
      restaurant_category_name: slug,
      restaurant_promotion: restaurant?.campaignText,
      restaurant_cuisine_name: restaurant?.commerceAreas,
      restaurant_marked: figuresOf(restaurant).restaurant_marked,
      items: [
        {
          item_id: product.id,
          item_list_id: tab?.id,
          item_list_name: tab?.label,
          item_name: product.productName,
          item_brand: brand,
          item_category: tab?.label,
          item_category2: section?.label,
          item_category3: '',
          item_category4: '',
          item_category5: 'Ürün Detay',
          price: product.price,
        },
      ],
    });
  },
);

interface ChangedCategory extends Scene {
  tab: CatalogTab;
  tabIndex: number;
  routeName: string;
}

export const categoryChangedEvent = quietly(
  ({ merchant, isLoggedIn, restaurant, tab, tabIndex, routeName }: ChangedCategory) =>
    fullstoryEvent('category_changed', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, LISTING_PAGE),
      ...namesOf(restaurant),
      restaurant_clicked_category_name: routeName || undefined,
      selected_category_id: tab.id,
      selected_category_index: tabIndex,
      selected_category_name: tab.label,
      sub_category_names: tab.data.map(({ label }) => label),
    }),
);

// The basket bar

export const goToCartButtonClickedEvent = (
  merchant: Merchant,
  isLoggedIn: boolean,
  { discount, amount = 0, totalAmount }: Cart = {},
): void =>
  fullstoryEvent('go_to_cart_button_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, LISTING_PAGE),
    cart_discounted: Boolean(discount),
    cart_discount_amount: discount,
    cart_total_original_price: amount + (discount ?? 0),
    cart_total_price: totalAmount,
  });

/** A basket that says nothing of a discount counts as a discounted one here. */
export const goToCartButtonViewEvent = (
  merchant: Merchant,
  isLoggedIn: boolean,
  { discount, totalAmount }: Cart = {},
): void =>
  fullstoryEvent('go_to_cart_button_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, DETAIL_PAGE),
    cart_discounted: discount !== 0,
    cart_discount_amount: discount,
    cart_total_original_price: totalAmount || '0',
    cart_total_price: totalAmount || '0',
  });

// The sheets

/** What opened the restaurant's information, or the button that was pressed in it. */
type InfoClick = { item: 'Info Icon' | 'Tümü' } | { button: string };

export function restaurantInfoEvent(
  { merchant, isLoggedIn, restaurant }: Scene,
  click: InfoClick,
): void {
  const { restaurant_status, restaurant_scheduled_order } = figuresOf(restaurant);
  const names = namesOf(restaurant);
  fullstoryEvent('button' in click ? 'restaurant_info_click' : 'restaurant_info', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, DETAIL_PAGE),
    restaurant_name: names.restaurant_name ?? '',
    restaurant_id: names.restaurant_id ?? '',
    brand_name: names.brand_name ?? '',
    restaurant_status,
    restaurant_scheduled_order,
    ...('button' in click ? { clicked_button: click.button } : { clicked_item: click.item }),
  });
  if ('item' in click && click.item === 'Info Icon') {
    logEvent('restaurant_info', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      ...names,
      restaurant_name: names.restaurant_name ?? '',
      restaurant_id: names.restaurant_id ?? '',
      ...figuresOf(restaurant),
    });
  }
}

export function restaurantShareEvent({ merchant, isLoggedIn, restaurant }: Scene): void {
  fullstoryEvent('restaurant_share', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, DETAIL_PAGE),
    ...namesOf(restaurant),
  });
  logEvent('restaurant_share', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    ...namesOf(restaurant),
    ...figuresOf(restaurant),
  });
}

// The search in the menu, and the comments

export const itemListingPageSearchEvent = (
  merchant: Merchant,
  restaurant: StoreDetail | undefined,
  searchText: string,
): void =>
  fullstoryEvent('item_listing_page_search', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, DETAIL_PAGE),
    search_key: searchText,
    ...namesOf(restaurant),
  });

export const searchIconClickEvent = (merchant: Merchant): void =>
  fullstoryEvent(
    'search_icon_click',
    prepareChannelInfoParamsForEvents(merchant, undefined, DETAIL_PAGE),
  );

export const commentsClickEvent = (merchant: Merchant, restaurant?: StoreDetail): void =>
  fullstoryEvent('comments_click', {
    ...prepareChannelInfoParamsForEvents(merchant),
    restaurant_name: restaurant?.name,
    restaurant_id: restaurant?.id,
    restaurant_stars: restaurant?.averagePoint,
    review_count: restaurant?.totalComment,
  });

const namesOf = (restaurant?: StoreDetail) => ({
  restaurant_name: restaurant?.name,
  restaurant_id: restaurant?.id,
  brand_name: restaurant?.brandInfo?.brandName,
});

/** The minimum amount is the restaurant's own here, not that of its delivery. */
function figuresOf(restaurant?: StoreDetail) {
  const { restaurant_status, restaurant_scheduled_order, restaurant_marked } =
    prepareRestaurantParamsWithRestaurantDetail(restaurant);
  return {
    restaurant_status,
    restaurant_scheduled_order,
    restaurant_marked,
    restaurant_stars: restaurant?.averagePoint,
    restaurant_min_amount: restaurant?.minimumBasketAmount,
    restaurant_delivery_time: restaurant?.deliveryInfo?.averageDeliveryTime,
    restaurant_favorited: restaurant?.isFavorite,
    restaurant_distance: restaurant?.distanceInMeters,
  };
}
