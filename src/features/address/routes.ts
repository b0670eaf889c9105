import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { fastFromBottom, type FlagOrText, fromBottom, type RouteEntries } from '#/ui/Screen/routes';

import type { UserAddress } from './data/userAddress';

/** A point on the map that somebody has chosen. */
export interface PickedPlace {
  latitude?: number;
  longitude?: number;
  /** What was picked in a search; empty for a place from the lists or for the phone's own. */
  searchTitle?: string;
}

/** Where a new address leads to once it is saved. */
interface WayBack {
  fromScreen?: string;
  /** Wins over the origin. */
  routeName?: 'Checkout';
  /** Runs with the new address in place of any way back. */
  onPressNavigate?: (addressId: UserAddress['id']) => void;
}

export interface AddressRoutes {
  SelectAddressFromMap: PickedPlace &
    WayBack & {
      /** The address whose pin is looked at. */
      addressId?: UserAddress['id'];
      isComeOut?: boolean;
      merchant?: string;
    };
  SearchAddress: { fromScreen?: string };
  MyAddresses: { isComeOut?: FlagOrText; isCheckoutScreen?: boolean; merchant?: string };
  CreateAddress: PickedPlace & WayBack & { isComeOut?: boolean };
  EditAddress: PickedPlace & { addressId: UserAddress['id']; fromPage?: string };
  SelectLocationFromForm: object;
}

export const addressRoutes: RouteEntries<AddressRoutes> = {
  SelectAddressFromMap: {
    screen: lazyScreen(() => import('./SelectAddressFromMap/SelectAddressFromMapScreen')),
    title: 'addressAddForm.title',
    isPrivate: false,
  },
  SearchAddress: {
    screen: lazyScreen(() => import('./SearchAddress/SearchAddressScreen')),
    options: fromBottom,
    isPrivate: false,
  },
  MyAddresses: {
    screen: lazyScreen(() => import('./MyAddresses/MyAddressesScreen')),
    title: 'addressMyList.title',
    isPrivate: false,
  },
  CreateAddress: {
    screen: lazyScreen(() => import('./CreateAddress/CreateAddressScreen')),
    title: 'addressAddForm.title',
    isPrivate: false,
  },
  EditAddress: {
    screen: lazyScreen(() => import('./EditAddress/EditAddressScreen')),
    title: 'addressEdit.title',
    isPrivate: false,
  },
  SelectLocationFromForm: {
    screen: lazyScreen(() => import('./SelectLocationFromForm/SelectLocationFromFormScreen')),
    options: fastFromBottom,
    isPrivate: false,
  },
};
