import { CommonActions } from '@react-navigation/native';

import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import { navigationRef } from '#/services/navigation/navigationRef';

import { closeAddressForm } from '../AddressForm/closeAddressForm';
import type { UserAddress } from '../data/userAddress';
import type { AddressRoutes } from '../routes';

type Origin = Pick<AddressRoutes['CreateAddress'], 'fromScreen' | 'routeName' | 'onPressNavigate'>;

/** Goes on where the new address was wanted. */
export function leaveNewAddress(
  { fromScreen, routeName, onPressNavigate }: Origin,
  addressId: UserAddress['id'],
): void {
  closeAddressForm();
  if (onPressNavigate) return onPressNavigate(addressId);
  if (routeName) return goTo(routeName);
  if (fromScreen === 'Split') return goTo('Split');
  if (fromScreen === 'Delivery') return goTo('MainTab', { screen: 'Home' });
  // The product that wanted it lies beneath, with all that was chosen there.
  if (fromScreen !== 'RestaurantDetail') goTo('MyAddresses');
}

/** A page that is still there keeps what it was opened with. */
const goTo = <Name extends RouteName>(name: Name, params?: RootStackParamList[Name]) =>
  navigationRef.dispatch(CommonActions.navigate(name, params, { merge: true }));
