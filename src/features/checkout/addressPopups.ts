import type { UserAddress } from '#/features/address/data/userAddress';
import { translate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Popup } from '#/ui/Popup/Popup';

/** Whether orders can go to the address as it is. */
export const isReadyForOrders = ({ isValidAddress, forceAddressUpdate }: UserAddress): boolean =>
  isValidAddress !== false && !forceAddressUpdate;

/** Asks the user to verify the address, or to complete it, before anything is ordered there. */
export function handleInvalidAddress(address: UserAddress): void {
  const isToVerify = address.forceAddressUpdate === true;
  const { id: addressId, latitude, longitude } = address;
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate(isToVerify ? 'checkout.addressVerifiy' : 'checkout.defineAdress'),
    description: translate(isToVerify ? 'checkout.verifyAdressDesc' : 'checkout.defineAdressDesc'),
    buttonGrid: 'horizontal',
    primaryButtonText: translate(
      isToVerify ? 'checkout.verifyAddressButton' : 'checkout.defineAddressButton',
    ),
    onPressPrimaryButton: () =>
      navigationRef.navigate('SelectAddressFromMap', {
        title: translate(isToVerify ? 'addressEdit.title' : 'addressAddForm.title'),
        addressId,
        latitude,
        longitude,
        fromScreen: 'Checkout',
      }),
    secondaryButtonText: translate('checkout.address.cancel'),
  });
}
