import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useProfile } from '#/features/auth/data/profile';
import { useBasketQuery } from '#/features/basket/data/basket';
import { useBasketSummaryQuery } from '#/features/basket/data/basketSummary';
import { checkoutAddressChangedEventFullStory } from '#/features/checkout/paymentEvents';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { raiseVeil } from '#/ui/Loading/veil';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { AddressCard } from '../AddressCard/AddressCard';
import { AddressCardByMap } from '../AddressCard/AddressCardByMap';
import { showAtLocationModal } from '../data/addressSheets';
import { useGetLocationPermissionStatus } from '../data/locationPermission';
import {
  type CurrentLocationEntry,
  type MyAddress,
  selectAddress,
  useAddressList,
} from '../data/myAddresses';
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
  const { addresses, isLoading, hasFailed, refetch } = useAddressList();
  const isPermitted = useGetLocationPermissionStatus() === true;
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId();
  const { data: basket } = useBasketQuery({ channel: salesChannelId }, false);
  const { data: summary } = useBasketSummaryQuery(
    { channel: deliverySalesChannelId },
    deliverySalesChannelId !== '',
  );
  const profile = useProfile();
  const page = fromScreen ?? currentRouteName();

  const changeAddress = useChangeAddress({
    channel: salesChannelId ?? deliverySalesChannelId,
    isFromSheet: true,
  });

  const reportView = useEffectEvent(() =>
    addressBottomSheetViewEvent(
      addresses,
      isPermitted,
      addresses.some(({ id }) => !id),
      page,
    ),
  );
  const ids = addresses.map(({ id }) => id).join();
  useEffect(() => reportView(), [ids]);

  useEffect(() => (isLoading ? raiseVeil() : undefined), [isLoading]);
  const reportLoaded = useEffectEvent(() => onLoaded?.());
  useEffect(() => {
    if (!isLoading) reportLoaded();
  }, [isLoading]);

  const choose = (address: SavedAddress) => {
    checkoutAddressChangedEventFullStory(merchant, 'Checkout Page', basket, profile);
    // One that has to be verified keeps its note and the button for that in sight.
    if (!address.forceAddressUpdate) CustomBottomSheet.hide();
    changeAddress(address);
  };

  const edit = (address: SavedAddress) => {
    const { id, isComeOut, latitude, longitude } = address;
    addressBottomSheetButtonClickEvent(merchant, page, 'Adresi Düzenle', isLoggedIn);
    updateAddressButtonClickEvent(merchant, true, id, isComeOut, isLoggedIn);
    CustomBottomSheet.hide();
    if (!address.forceAddressUpdate)
      return navigationRef.navigate('EditAddress', { addressId: id });
    navigationRef.navigate('SelectAddressFromMap', {
      title: translate('addressEdit.title'),
      fromScreen,
      addressId: id,
      latitude,
      longitude,
    });
  };

  const chooseCurrentLocation = (here: CurrentLocationEntry) => {
    showAtLocationModal.write(false);
    selectAddress(here);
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

  // A basket belongs to a saved address.
  const mayChooseCurrentLocation = !isCheckoutScreen && summary?.totalAmount === 0;

  if (hasFailed) return <FailedPage isSmall onRetry={refetch} />;
  return (
    <View style={styles.list}>
      {addresses.map((address) => {
        if (isSaved(address)) {
          return (
            <AddressCard
              key={address.id}
              {...address}
              selected={address.selected && !address.isStandIn}
              onPressAddress={() => choose(address)}
              onPressEditButton={() => edit(address)}
            />
          );
        }
        if (!mayChooseCurrentLocation) return null;
        const { neighbourhoodName, countyName, cityName } = address;
        return (
          <AddressCardByMap
            key="here"
            openAddress={neighbourhoodName || countyName || cityName || ''}
            selected={address.selected}
            location={address}
            onPressAddress={() => chooseCurrentLocation(address)}
            onPressEditButton={() => addCurrentLocation(address)}
          />
        );
      })}
    </View>
  );
}

type SavedAddress = Exclude<MyAddress, CurrentLocationEntry>;

const isSaved = (address: MyAddress): address is SavedAddress => Boolean(address.id);

const styles = StyleSheet.create({ list: { gap: 12, padding: 16, paddingTop: 4 } });
