import type { UserAddress } from '#/features/address/data/userAddress';
import type { PickedPlace } from '#/features/address/routes';
import type { Coupon } from '#/features/campaigns/data/coupon';
import type { CampaignPage } from '#/features/campaigns/routes';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { fromBottom, type HeaderAlone, type IdOrText, type RouteEntries } from '#/ui/Screen/routes';

import type { FilterKey, FromScreen } from './data/restaurantFilter';
import type { Store } from './data/store';

export interface DiscoveryRoutes {
  Restaurants: {
    slug?: string;
    /** The restaurants of a campaign or a coupon. */
    brandIds?: string[];
    fromPage?: CampaignPage;
    couponItem?: Coupon;
    campaignProducts?: { brandId: string; productIds: string[] }[];
    merchant?: string;
  };
  SearchRestaurant: { searchTerm?: string; merchant?: string };
  RestaurantNearMe: HeaderAlone;
  DiscoveryRestaurants: PickedPlace & {
    slug?: string;
    brandIds?: string[];
    searchTitle?: string;
    fromScreen?: string;
    addressId?: UserAddress['id'];
    /** Takes the chosen restaurant in place of opening it. */
    onSelectRestaurant?: (store: Store) => void;
  };
  FavoriteRestaurants: { fromScreen?: string; isNavigateFromProfile?: boolean };
  Filter: { fromScreen: FromScreen };
  FilterRestaurants: { filterKey?: FilterKey; filters?: string; merchant?: string };
  KitchenListRestaurants: { cuisineId: IdOrText; merchant?: string };
}

export const discoveryRoutes: RouteEntries<DiscoveryRoutes> = {
  Restaurants: {
    screen: lazyScreen(() => import('./Restaurants/RestaurantsScreen')),
    isPrivate: false,
  },
  SearchRestaurant: {
    screen: lazyScreen(() => import('#/features/home/SearchRestaurant/SearchRestaurantScreen')),
    options: fromBottom,
    isPrivate: false,
  },
  RestaurantNearMe: {
    screen: lazyScreen(() => import('./NearRestaurants/NearRestaurantsScreen')),
    title: 'home.near-restaurants.title',
    isPrivate: false,
  },
  DiscoveryRestaurants: {
    screen: lazyScreen(() => import('./DiscoveryRestaurants/DiscoveryRestaurantsScreen')),
    title: 'home.discovery-restaurants.title',
    isPrivate: false,
  },
  FavoriteRestaurants: {
    screen: lazyScreen(() => import('./FavoriteRestaurants/FavoriteRestaurantsScreen')),
    title: 'favoritesRestaurants.title',
    isPrivate: false,
  },
  Filter: {
    screen: lazyScreen(() => import('./Filter/FilterScreen')),
    title: 'filter.title',
    options: fromBottom,
    isPrivate: false,
  },
  FilterRestaurants: {
    screen: lazyScreen(() => import('./FilterRestaurants/FilterRestaurantsScreen')),
    title: 'filter.restaurant',
    isPrivate: false,
  },
  KitchenListRestaurants: {
    screen: lazyScreen(() => import('./KitchenListRestaurants/KitchenListRestaurantsScreen')),
    isPrivate: false,
  },
};
