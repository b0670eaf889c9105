import { fastFromBottom, type FlagOrText, fromBottom, type RouteEntries } from '#/ui/Screen/routes';

import type { UserAddress } from './data/userAddress';

/** A point on the map that somebody has chosen. */
export interface PickedPlace {
  latitude?: number;
  longitude?: number;
}

export interface AddressRoutes {
  SelectAddressFromMap: PickedPlace & {
    fromScreen?: string;
    addressId?: UserAddress['id'];
    isComeOut?: boolean;
    merchant?: string;
    /** Runs with the new address in place of the usual way back. */
    onPressNavigate?: (addressId: UserAddress['id']) => void;
  };
  SearchAddress: { fromScreen?: string; addressId?: UserAddress['id']; brandIds?: string[] };
  MyAddresses: { isComeOut?: FlagOrText; isCheckoutScreen?: boolean; merchant?: string };
  CreateAddress: Required<PickedPlace> & {
    isComeOut?: boolean;
    fromScreen?: string;
    onPressNavigate?: (addressId: UserAddress['id']) => void;
  };
  EditAddress: PickedPlace & { addressId: UserAddress['id']; fromPage?: string };
  SelectLocationFromForm: { fromScreen?: string };
}

export const addressRoutes: RouteEntries<AddressRoutes> = {
  SelectAddressFromMap: { title: 'addressAddForm.title', isPrivate: false },
  SearchAddress: { options: fromBottom, isPrivate: false },
  MyAddresses: { title: 'addressMyList.title', isPrivate: false },
  CreateAddress: { title: 'addressAddForm.title', isPrivate: false },
  EditAddress: { title: 'addressEdit.title', isPrivate: false },
  SelectLocationFromForm: { options: fastFromBottom, isPrivate: false },
};
