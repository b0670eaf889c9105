import { useRef } from 'react';

import { insiderCustomAttributeLastUsageType } from '#/analytics/insider';
import { mustVerifyAddress } from '#/features/address/AddressChooser/showAddressChooser';
import { deviceAddress } from '#/features/address/data/deviceAddress';
import { locationPermission } from '#/features/address/data/locationPermission';
import { fetchSavedAddresses, readMyAddresses } from '#/features/address/data/myAddresses';
import {
  pickupAddressAt,
  readPickupAddress,
  writePickupAddress,
} from '#/features/address/data/pickupAddress';
import { useGetLocationInfoWithCachedMutation } from '#/features/address/data/place';
import { isLookingForPlace } from '#/features/address/data/placeSearch';
import { areAddressesKnown } from '#/features/address/data/userAddress';
import { isWithinRadius } from '#/features/address/rules/distance';
import { positionOf } from '#/features/address/rules/positionOf';
import { showLocationPermissionSheet } from '#/features/address/showLocationPermissionSheet';
import { useAddress } from '#/features/address/useAddress';
import { useGeolocation } from '#/features/address/useGeolocation';
import { filterKeys, writeFilter } from '#/features/discovery/data/restaurantFilter';
import { useTranslate } from '#/i18n/translate';
import type { Position } from '#/platform/position.types';
import { appSettings } from '#/services/appSettings/useGetAppSettings';
import { currentMerchant, MerchantEnum, type MerchantType } from '#/services/channel/merchant';
import { salesChannels } from '#/services/channel/salesChannelQuery';
import { readAnswer, useAnswer } from '#/services/http/answerQuery';
import { until } from '#/services/query/until';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

import { locationBottomSheetViewEvent, usageTypeSelectionEvent } from '../splitEvents';

/** In metres. Whoever has moved less stays at the take-away place that is known. */
const SAME_PLACE = 50;

/** Nobody looks at the veil for longer while their place is being found, in milliseconds. */
const LONGEST_WAIT = 10_000;

/** Leads from a channel's card to its home, or first to a place: no channel shows restaurants without one. */
export function useChannelCardPress() {
  const { navigation } = useScreen<'Split'>();
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const channels = useAnswer(salesChannels);
  const settings = useAnswer(appSettings);
  const isPermitted = () => locationPermission.read() === true;
  const { addressTitle } = useAddress();
  const { getCurrentLocation } = useGeolocation();
  const { mutateAsync: askWhatStandsAt } = useGetLocationInfoWithCachedMutation();
  const lastPress = useRef<object>(null);

  const openHome = (merchant: MerchantType) => {
    currentMerchant.write(merchant);
    navigation.navigate('MainTab', { screen: 'Home' });
  };

  const pickPlace = (merchant: MerchantType, fromScreen?: MerchantType) => {
    currentMerchant.write(merchant);
    const isDelivery = merchant === MerchantEnum.Delivery;
    const title = translate(isDelivery ? 'header.name.delivery' : 'header.name.pickup');
    navigation.navigate('SelectAddressFromMap', { fromScreen, title });
  };

  const askForPermission = (merchant: MerchantType) =>
    showLocationPermissionSheet({
      merchant,
      onDecline: () => {
        pickPlace(merchant, merchant);
        CustomBottomSheet.hide();
      },
      report: (answer) => locationBottomSheetViewEvent(merchant, isLoggedIn, answer),
    });

  const placeAt = async ({ latitude, longitude }: Position) => {
    const answer = await askWhatStandsAt({ lat: latitude, lon: longitude }).catch(() => undefined);
    return answer?.data ? pickupAddressAt({ latitude, longitude }, answer.data) : undefined;
  };

  /** The phone may look for its position for long: whoever has gone elsewhere meanwhile stays there. */
  const openPickup = async (isStillWanted: () => boolean) => {
    const { location } = await getCurrentLocation();
    if (!isStillWanted()) return;
    if (!location) return pickPlace(MerchantEnum.Pickup, MerchantEnum.Pickup);
    if (isSamePlace(location, readPickupAddress()?.location)) return openHome(MerchantEnum.Pickup);

    const place = await placeAt(location);
    if (!isStillWanted()) return;
    if (!place) return pickPlace(MerchantEnum.Pickup);
    writePickupAddress(place);
    openHome(MerchantEnum.Pickup);
  };

  const openDelivery = (merchant: MerchantType) => {
    if (!hasPlace()) return isPermitted() ? pickPlace(merchant) : askForPermission(merchant);
    if (isPermitted() && mustVerifyAddress()) return;
    // People order at the restaurant from the same home.
    openHome(MerchantEnum.Delivery);
  };

  const hasPlace = () =>
    isLoggedIn
      ? readMyAddresses().some(({ selected }) => selected)
      : positionOf(readAnswer(deviceAddress)?.location) !== undefined;

  /** Whoever is led to the map while the place is only late would name again what isn't there yet. */
  const openDeliveryOnceKnown = async (merchant: MerchantType, isStillWanted: () => boolean) => {
    if (isLoggedIn && !areAddressesKnown()) await fetchSavedAddresses();
    await until(() => hasPlace() || !isLookingForPlace.read(), LONGEST_WAIT);
    if (isStillWanted()) openDelivery(merchant);
  };

  return (merchant: MerchantType) => {
    const press = {};
    lastPress.current = press;
    const isStillWanted = () => lastPress.current === press && navigation.isFocused();

    usageTypeSelectionEvent(
      merchant,
      channels,
      addressTitle !== translate('header.addressDescription'),
      isPermitted(),
      settings?.pickup?.pickupCampaignText,
      isLoggedIn,
    );
    insiderCustomAttributeLastUsageType(merchant);
    writeFilter(filterKeys.home, {});

    if (merchant !== MerchantEnum.Pickup) {
      const isKnown = (!isLoggedIn || areAddressesKnown()) && !isLookingForPlace.read();
      if (isKnown || hasPlace()) return openDelivery(merchant);
      const opening = behindVeil(() => openDeliveryOnceKnown(merchant, isStillWanted));
      return void opening.catch(showBackEndToast);
    }
    if (!isPermitted()) return askForPermission(merchant);
    void behindVeil(() => openPickup(isStillWanted));
  };
}

const isSamePlace = (one: Position, other?: Position) =>
  other !== undefined &&
  isWithinRadius(one.latitude, one.longitude, other.latitude, other.longitude, SAME_PLACE);
