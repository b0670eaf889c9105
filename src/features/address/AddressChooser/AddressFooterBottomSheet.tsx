import { fullstoryInfoLog } from '#/analytics/fullstory';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';

import { showAtLocationModal } from '../data/addressSheets';
import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { useAddressList } from '../data/myAddresses';
import { editSavedAddress } from '../editSavedAddress';
import { addAddressButtonClickEvent, addressBottomSheetButtonClickEvent } from '../events';
import type { ChooserProps } from './chooserProps';

export function AddressFooterBottomSheet({
  fromScreen,
  isProductScreen = false,
  isCheckoutScreen = false,
  onPressNavigate,
}: ChooserProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus() === true;
  const { saved, isLoading, hasFailed } = useAddressList();
  const selected = saved.find((address) => address.selected);

  const reportPress = (button: string) => {
    const page = fromScreen ?? currentRouteName();
    addressBottomSheetButtonClickEvent(merchant, page, button, isLoggedIn, saved);
  };

  // The two keys look swapped and are not: their texts say what the button does.
  const needsCheck = saved.length === 0 || selected?.forceAddressUpdate;
  const confirmText = translate(needsCheck ? 'address.selectAddress' : 'address.verifyAddress');

  const confirm = () => {
    fullstoryInfoLog('Address BottomSheet açıldı ve seçili adres onaylandı');
    reportPress(confirmText);
    if (selected?.forceAddressUpdate) editSavedAddress(selected, fromScreen);
    showAtLocationModal.write(false);
    CustomBottomSheet.hide();
  };

  const create = () => {
    fullstoryInfoLog(' Address BottomSheet açıldı ve onCreateAddress ile ilerlendi');
    reportPress(translate('address.newAddress'));
    addAddressButtonClickEvent(merchant, true, false, isLoggedIn);
    navigationRef.navigate('SelectAddressFromMap', {
      title: translate('header.address.addAddress'),
      fromScreen,
      onPressNavigate,
    });
    CustomBottomSheet.hide();
  };

  // Nobody should save an address again that only isn't in sight.
  if (isLoading || hasFailed) return null;
  return (
    <>
      {!isCheckoutScreen && !isProductScreen && isPermitted && (
        <Button size="large" text={confirmText} onPress={confirm} />
      )}
      {!isCheckoutScreen && isProductScreen && !selected && (
        <Button size="large" text={translate('address.addSelectedLocation')} onPress={create} />
      )}
      <Button
        size="large"
        variant={isPermitted && !isCheckoutScreen ? 'outlined' : 'contained'}
        text={translate('address.newAddress')}
        onPress={create}
      />
    </>
  );
}
