import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { untilAnswered } from '#/services/http/answer';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { closeAddressForm } from '../AddressForm/closeAddressForm';
import { useSetDeviceAddressMutation } from '../data/deviceAddress';
import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { useGetMyAddresses } from '../data/myAddresses';
import { pickupAddressAt, writePickupAddress } from '../data/pickupAddress';
import { useGetBasarsoftLocationMutation } from '../data/place';
import type { MapRegion, Position } from '#/platform/position.types';
import { confirmLocationButtonClickEvent } from '../events';
import { isUnverifiedAddressCheck } from '../rules/addressLists';
import { useLocation } from '../useLocation';
import { useThrottledPress } from '../useThrottledPress';
import { askForLocation } from './askForLocation';
import { SelectAddressFromMapView } from './SelectAddressFromMapView';

const log = (whatFollowed: string, about: object) =>
  fullstoryInfoLog(`SelectAddressFromMapScreen açıldı ve ${whatFollowed} ${JSON.stringify(about)}`);

/** A place is picked under the map's pin: for a new or an old address, for a guest's orders, or for take-away. */
export function SelectAddressFromMapScreen() {
  const { params, navigation } = useScreen<'SelectAddressFromMap'>();
  const { fromScreen, addressId, isComeOut, latitude, longitude, searchTitle } = params;
  const translate = useTranslate();
  const isFocused = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn = false } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus() === true;
  const { mutateAsync: askWhatStandsAt } = useGetBasarsoftLocationMutation();
  const { mutateAsync: setDeviceAddress } = useSetDeviceAddressMutation();

  const isUnverifiedAddress = isUnverifiedAddressCheck(useGetMyAddresses(), addressId);
  const isEdit = fromScreen === 'Checkout' || isUnverifiedAddress;
  // Whoever came to save an address gets that, whatever channel is open.
  const isForTakeAway =
    merchant === MerchantEnum.Pickup && addressId === undefined && isComeOut === undefined;

  // The pin goes to the phone until somebody has said where it belongs.
  const [isFollowing, setIsFollowing] = useState(!isEdit);
  const { location, locationInfo, findPlace, setLocation, getCurrentPosition } =
    useLocation(isFollowing);

  // Each time the page opens, and comes back from a search, the pin stands where it was told to.
  const given = isFocused ? `${latitude} ${longitude}` : undefined;
  const [taken, setTaken] = useState<string>();
  if (given !== taken) {
    setTaken(given);
    if (given && latitude && longitude) {
      setLocation({ latitude, longitude, latitudeDelta: 0.001, longitudeDelta: 0.005 });
      if (searchTitle !== undefined) setIsFollowing(false);
    }
  }

  const openSearch = useThrottledPress(() => navigation.navigate('SearchAddress', { fromScreen }));
  useHeader({
    isBottomSearch: true,
    bottomSearchText: translate('selectAddressFromMap.searchPlaceholder'),
    onPressBottomSearch: openSearch,
  });

  const moveByHand = (region: MapRegion) => {
    setIsFollowing(false);
    setLocation(region);
  };

  const locate = () => {
    if (!isPermitted) return askForLocation(merchant);
    setIsFollowing(true);
    void getCurrentPosition();
  };

  const sayThatItIsOutside = () =>
    Toast.show({ text: translate('selectAddressFromMap.undefinedLocation') });

  const enterAddress = () => {
    log('Adres Gir butonu ile ilerlendi', { isLoggedIn, location });
    navigation.navigate('SelectLocationFromForm', { title: params.title });
  };

  /** The map has done its work: nobody comes back to it from there. */
  const openHome = () => {
    closeAddressForm();
    navigationRef.navigate('MainTab', { screen: 'Home' });
  };

  async function collectHere(position: Position, isStillHere: () => boolean) {
    const { data } = await askWhatStandsAt({ lat: position.latitude, lon: position.longitude });
    if (!isStillHere()) return;
    // The page stays open, to move the pin.
    if (!data) return sayThatItIsOutside();
    writePickupAddress(pickupAddressAt(position, data));
    openHome();
  }

  async function deliverToGuest(position: Position) {
    const place = { lat: position.latitude, lon: position.longitude };
    const { data } = await untilAnswered(() => setDeviceAddress(place));
    if (!navigation.isFocused()) return;
    if (!data) throw new Error('The place was not taken');
    const isFromStart = fromScreen === 'Split';
    const page = isFromStart ? 'SplitScreene döndük' : 'HomePage döndük';
    log(`Konumu Onayla butonu ile ${page}`, { data });
    if (isFromStart) navigation.navigate('Split');
    else openHome();
  }

  function openForm(position: Position) {
    const place = { latitude: position.latitude, longitude: position.longitude };
    if (isEdit && addressId) {
      if (fromScreen === 'Checkout') {
        log('Konumu Onayla butonu ile EditAddress sayfasına gitti', { location });
      }
      return navigation.navigate('EditAddress', { ...place, addressId, fromPage: fromScreen });
    }
    log('Konumu Onayla butonu ile CreateAddress sayfasına gitti', { location, isComeOut });
    const { routeName, onPressNavigate } = params;
    navigation.navigate('CreateAddress', {
      ...place,
      fromScreen,
      routeName,
      onPressNavigate,
      isComeOut,
    });
  }

  const [confirm] = useOneAtATime(async () => {
    confirmLocationButtonClickEvent(merchant, isLoggedIn, isComeOut);
    if (isForTakeAway && !location) {
      return Toast.show({ text: translate('selectAddressFromMap.isNotSelectedLocation') });
    }
    if (!location) return sayThatItIsOutside();
    await behindVeil(async (isStillHere) => {
      if (isForTakeAway) return collectHere(location, isStillHere);
      // People are quicker than the answer about the pin that they have just moved.
      const { data } = locationInfo ? { data: locationInfo } : await findPlace();
      if (!isStillHere()) return;
      if (!data) return sayThatItIsOutside();
      if (isLoggedIn) openForm(location);
      else await deliverToGuest(location);
    }).catch(showBackEndToast);
  });

  return (
    <SelectAddressFromMapView
      region={location}
      isFollowing={isFollowing}
      setRegion={moveByHand}
      isComeOut={isComeOut}
      isShowLocationWarning={isLoggedIn && !isForTakeAway}
      isShowEnterAddressButton={!isLoggedIn || isForTakeAway}
      isLocationPermissionGranted={isPermitted}
      getGeolocation={locate}
      onPressConfirmButton={confirm}
      onPressEnterAddressButton={enterAddress}
    />
  );
}
