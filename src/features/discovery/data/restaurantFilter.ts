import { optional } from '#/services/endpoints/apiPath';
import { type ClientState, clientState } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';

/** How the user has narrowed a list of restaurants. An empty record leaves everything in. */
export interface RestaurantFilter {
  minAveragePoint?: number | null;
  /** The value of a sort option; null is the usual order. */
  sortBy?: number | null;
  paymentMethods?: string[] | null;
  /** Kitchens: their codes, in the map's filter their ids. */
  commerceAreaId?: string[] | null;
  /** The slider gives a text, a link a number. */
  minBasketAmount?: string | number | null;
}

/** The screens that have a filter, as the filter screen is told. */
export const FromScreenEnum = {
  Home: 'home',
  DiscoveryRestaurants: 'DiscoveryRestaurants',
  KitchenRestaurants: 'KitchenListRestaurants',
  SearchRestaurant: 'SearchRestaurant',
} as const;
export type FromScreen = (typeof FromScreenEnum)[keyof typeof FromScreenEnum];

/** Where each of those screens' filters is kept. */
export const filterKeys = {
  home: 'filter-home',
  DiscoveryRestaurants: 'filter-discoveryRestaurants',
  KitchenListRestaurants: 'filter-kitchenListRestaurants',
  SearchRestaurant: 'filter-searchRestaurants',
} as const satisfies Record<FromScreen, string>;
export type FilterKey = (typeof filterKeys)[FromScreen];

const filterState = (key: string) => clientState<RestaurantFilter | undefined>([key], undefined);

const filters: Record<FilterKey, ClientState<RestaurantFilter | undefined>> = {
  'filter-home': filterState('filter-home'),
  'filter-discoveryRestaurants': filterState('filter-discoveryRestaurants'),
  'filter-kitchenListRestaurants': filterState('filter-kitchenListRestaurants'),
  'filter-searchRestaurants': filterState('filter-searchRestaurants'),
};

export const readFilter = (key: FilterKey) => filters[key].read();
export const writeFilter = (key: FilterKey, filter: RestaurantFilter) => filters[key].write(filter);
export const removeFilter = (key: FilterKey) => queryClient.removeQueries({ queryKey: [key] });

export const useGetFilter = (key: FilterKey) => filters[key].useValue();
export const useGetFilterHome = filters['filter-home'].useValue;
export const useGetFilterSearchForResturant = filters['filter-searchRestaurants'].useValue;
/** The kitchen list's filter, whatever the name says. */
export const useGetFilterAllRestaurants = filters['filter-kitchenListRestaurants'].useValue;
export const useGetFilterDiscoveryRestaurant = filters['filter-discoveryRestaurants'].useValue;

export const FILTER_KEY = 'FILTER_KEY';
export const FILTER_RESTAURANTS = 'FILTER_RESTAURANTS';

/** Holds no filter of any list: the filter screen is only opened with a clean entry here. */
export const filterKeyFactory = {
  all: [FILTER_KEY],
  getFilterRestaurants: () => [FILTER_KEY, FILTER_RESTAURANTS],
};

/** A filter as lists send it: whatever is set, a sort of 0 included. */
export const filterQuery = (filter: RestaurantFilter) => ({
  paymentMethods: optional(filter.paymentMethods),
  commerceAreas: optional(filter.commerceAreaId),
  sortBy: filter.sortBy,
  minAveragePoint: optional(filter.minAveragePoint),
  minBasketAmount: optional(filter.minBasketAmount),
});
