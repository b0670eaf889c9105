import type { CampaignPage } from '#/features/campaigns/routes';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import {
  fromBottom,
  type HeaderAlone,
  type IdOrText,
  noHeader,
  type RouteEntries,
} from '#/ui/Screen/routes';

export interface RestaurantRoutes {
  RestaurantDetail: {
    storeId?: string;
    brandId?: string;
    /** The section of the menu to open at. */
    tabId?: string;
    /** The list in which the restaurant was found. */
    slug?: string;
    isFromTheCartScreen?: boolean;
    /** One product opens at once. */
    campaignProducts?: string[];
    allCampaignProducts?: string[];
    fromPage?: CampaignPage;
    salesChannelId?: string;
    merchant?: string;
    isExternalLink?: string;
  };
  RestaurantDetailComments: HeaderAlone;
  RestaurantProduct: {
    /** The product's id. */
    slug?: string;
    storeId?: string;
    salesChannelId?: string;
    brandId?: string;
    /** The basket's line that is changed. */
    basketItemId?: IdOrText;
    isFromTheCartScreen?: boolean;
    /** What had been searched for in the menu. */
    search?: string;
  };
}

export const restaurantRoutes: RouteEntries<RestaurantRoutes> = {
  RestaurantDetail: {
    screen: lazyScreen(() => import('./RestaurantDetail/RestaurantDetailScreen')),
    params: { isFromTheCartScreen: false },
    options: noHeader,
    isPrivate: false,
  },
  RestaurantDetailComments: {
    screen: lazyScreen(() => import('./RestaurantDetailComments/RestaurantDetailCommentsScreen')),
    isPrivate: false,
  },
  RestaurantProduct: {
    screen: lazyScreen(() => import('./RestaurantProduct/RestaurantProductScreen')),
    options: { ...noHeader, ...fromBottom },
    isPrivate: false,
  },
};
