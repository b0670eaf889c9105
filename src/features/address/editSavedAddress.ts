import { translate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';

import type { UserAddress } from './data/userAddress';

/** Opens an address to be changed. One that has to be verified begins at its pin. */
export function editSavedAddress(address: UserAddress, fromScreen?: string): void {
  const { id: addressId, latitude, longitude } = address;
  if (!address.forceAddressUpdate) return navigationRef.navigate('EditAddress', { addressId });
  navigationRef.navigate('SelectAddressFromMap', {
    title: translate('addressEdit.title'),
    fromScreen,
    addressId,
    latitude,
    longitude,
  });
}
