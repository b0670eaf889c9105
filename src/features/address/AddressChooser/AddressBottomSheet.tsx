import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useProfile } from '#/features/auth/data/profile';
import { basketOf } from '#/features/basket/data/basket';
import { useBasketSummaryQuery } from '#/features/basket/data/basketSummary';
import { checkoutAddressChangedEventFullStory } from '#/features/checkout/paymentEvents';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { raiseVeil } from '#/ui/Loading/veil';
import { useOnChange, useWhen } from '#/ui/Screen/useOnChange';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { AddressCard } from '../AddressCard/AddressCard';
import { AddressCardByMap } from '../AddressCard/AddressCardByMap';
import { showAtLocationModal } from '../data/addressSheets';
import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { type CurrentLocationEntry, selectAddress, useAddressList } from '../data/myAddresses';
import type { UserAddress } from '../data/userAddress';
import { editSavedAddress } from '../editSavedAddress';
import {
  addressBottomSheetButtonClickEvent,
  addressBottomSheetViewEvent,
  currentLocationMapClickEvent,
  updateAddressButtonClickEvent,
} from '../events';
import { useChangeAddress } from '../useChangeAddress';
import type { ChooserProps } from './chooserProps';

/** The user's addresses, one of which is where orders go. */
export function AddressBottomSheet({
  fromScreen,
  isCheckoutScreen = false,
  onLoaded,
}: ChooserProps & { onLoaded?: () => void }) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { saved, here, addresses, isLoading, hasFailed, refetch } = useAddressList();
  const isPermitted = useGetLocationPermissionStatus() === true;
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId();
  const basket = useAnswer(basketOf(salesChannelId));
  const { data: summary } = useBasketSummaryQuery(
    { channel: deliverySalesChannelId },
    deliverySalesChannelId !== '',
  );
  const profile = useProfile();
  const page = fromScreen ?? currentRouteName();

  const changeAddress = useChangeAddress({
    salesChannelId: salesChannelId ?? deliverySalesChannelId,
    isFromSheet: true,
  });

  const ids = addresses.map(({ id }) => id).join();
  useOnChange(ids, () =>
    addressBottomSheetViewEvent(addresses, isPermitted, here !== undefined, page),
  );

  useEffect(() => (isLoading ? raiseVeil() : undefined), [isLoading]);
  useWhen(!isLoading, () => onLoaded?.());

  const choose = (address: UserAddress) => {
    checkoutAddressChangedEventFullStory(merchant, 'Checkout Page', basket, profile);
    // One that has to be verified keeps its note and the button for that in sight.
    if (!address.forceAddressUpdate) CustomBottomSheet.hide();
    changeAddress(address);
  };

  const edit = (address: UserAddress) => {
    addressBottomSheetButtonClickEvent(merchant, page, 'Adresi Düzenle', isLoggedIn);
    updateAddressButtonClickEvent(merchant, true, address.id, address.isComeOut, isLoggedIn);
    CustomBottomSheet.hide();
    editSavedAddress(address, fromScreen);
  };

  const chooseCurrentLocation = () => {
    showAtLocationModal.write(false);
    selectAddress({ id: undefined });
    CustomBottomSheet.hide();
  };

  const addCurrentLocation = ({ latitude, longitude }: CurrentLocationEntry) => {
    currentLocationMapClickEvent(page, addresses);
    CustomBottomSheet.hide();
    navigationRef.navigate('SelectAddressFromMap', {
      title: translate('addressAddForm.title'),
      fromScreen,
      latitude,
      longitude,
    });
  };

  // A basket doesn't move to where the phone is, but the question whether that is right has to show the place.
  const isHereShown = !isCheckoutScreen && (here?.selected || summary?.totalAmount === 0);

  if (hasFailed) return <FailedPage isSmall onRetry={refetch} />;
  return (
    <View style={styles.list}>
      {here && isHereShown && (
        <AddressCardByMap
          openAddress={here.neighbourhoodName || here.countyName || here.cityName || ''}
          selected={here.selected}
          location={here}
          onPressAddress={chooseCurrentLocation}
          onPressEditButton={() => addCurrentLocation(here)}
        />
      )}
      {saved.map((address) => (
        <AddressCard
          key={address.id}
          {...address}
          onPressAddress={() => choose(address)}
          onPressEditButton={() => edit(address)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16, paddingTop: 4 } });
