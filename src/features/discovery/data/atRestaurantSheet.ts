import { clientState } from '#/services/query/clientState';

import { restaurantKeyFactory } from './restaurantKeyFactory';

/** Whether the take-away home screen has shown the restaurants at which the user stands. */
export const atRestaurantBottomSheetIsOpen = clientState<boolean>(
  restaurantKeyFactory.atRestaurantBottomSheetIsOpen(),
  false,
);
export const useAtRestaurantBottomSheetIsOpen = atRestaurantBottomSheetIsOpen.useValue;
