/*
 * Three hooks watch for reasons why an order can't be placed, and each speaks through a popup, a
 * toast or a bottom sheet. Each waits for the page to be focused before it says anything. A
 * missing restaurant and an unknown one end in leaving the page, a closed one is only announced,
 * and a missing place lets people choose between the location settings and leaving.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { openLocationSettings } from '#/features/address/locationPermission';
import { BrandStoreStatus } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { isGone as hasGone } from '#/services/http/answer';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { useWhen } from '#/ui/Screen/useOnChange';
import { Toast } from '#/ui/Toast/Toast';

import type { StoreDetail, useRestaurantDetailQuery } from '../data/storeDetail';
import { useLeavePage } from '../useLeavePage';
import { PassiveStoreInfo } from './PassiveStoreInfo';

/** What keeps people from ordering here. Only the page in front speaks: it may lie beneath a product or the basket. */

const TIME_TO_READ = 400;

/** The restaurant is out of service, or there is none, or nothing is known about it. All lead back. */
export function useStoreTrouble({
  data,
  error,
  isFetching,
}: ReturnType<typeof useRestaurantDetailQuery>) {
  const translate = useTranslate();
  const isFocused = useIsFocused();
  const leavePage = useLeavePage();
  // Undefined data is not among the signs, since it may only mean that no answer has come yet.
  // Null, or isActive being exactly false, is an answer.
  const isGone = hasGone(error) || data === null || data?.isActive === false;
  // An error counts only while there is no data and no request under way, so a failed refresh over
  // a loaded restaurant sends nobody back.
  const isUnknown = !isGone && !data && error !== null && !isFetching;

  useWhen(isFocused && isGone, () =>
    Popup.ask({
      topIcon: 'danger_circle',
      title: translate('restaurantDetail.StoreNotFound.title'),
      description: translate('restaurantDetail.StoreNotFound.description'),
      buttonGrid: 'horizontal',
      primaryButtonText: translate('basket.result.ok'),
      onPressPrimaryButton: leavePage,
    }),
  );

  // An effect event calls the latest leavePage without being a dependency, so a new function on a
  // later render doesn't restart the timer.
  const leave = useEffectEvent(leavePage);
  const showUnknown = useEffectEvent(() =>
    Toast.show({ text: translate('restaurantDetail.unExpectedError') }),
  );
  // The toast comes first and the page is left 400 ms later. Losing focus or starting a new
  // request before then clears the timer, and the page stays.
  useEffect(() => {
    if (!isFocused || !isUnknown) return;
    showUnknown();
    const timer = setTimeout(leave, TIME_TO_READ);
    return () => clearTimeout(timer);
  }, [isFocused, isUnknown]);
}

/** Says that the restaurant is closed, and again when its state or its hours have changed. */
export function useClosedStoreSheet(restaurant?: StoreDetail) {
  const isFocused = useIsFocused();
  const { status, workingHoursList } = restaurant ?? {};
  const isClosed =
    status === BrandStoreStatus.PassiveForSales ||
    status === BrandStoreStatus.PassiveForScheduledOrder;
  // Compared as text, because a refetch may bring new objects with the same content, which must
  // not open the sheet again.
  const state = restaurant && JSON.stringify([status, workingHoursList]);
  // The last state dealt with. A ref suffices, as nothing drawn depends on it.
  const told = useRef<string>(undefined);

  const show = useEffectEvent(() => {
    if (!restaurant) return;
    CustomBottomSheet.show({
      snapPoints: [workingHoursList?.length ? 320 : 270],
      scrollable: true,
      children: <PassiveStoreInfo restaurantDetail={restaurant} />,
    });
  });
  useEffect(() => {
    if (!isFocused || state === undefined || told.current === state) return;
    // Noted for an open restaurant too. So closed, open, closed again shows the sheet twice,
    // although the first and last states are the same text.
    told.current = state;
    if (isClosed) show();
  }, [isFocused, state, isClosed]);
}

/** Without a place nobody knows whether the restaurant delivers. It may still come: the question goes then. */
export function useMissingPlacePopup(hasPlace: boolean) {
  const translate = useTranslate();
  const isFocused = useIsFocused();
  const leavePage = useLeavePage();
  const isMissing = useGetMerchant() === MerchantEnum.Delivery && !hasPlace;

  // Returns the popup it has shown, so that the effect's cleanup can name that very one when it
  // hides it.
  const show = useEffectEvent(() => {
    const popup: PopupOptions = {
      title: translate('restaurantDetail.bottomSheetTitle'),
      description: translate('restaurantDetail.bottomSheetDescription'),
      primaryButtonText: translate('restaurantDetail.bottomSheetPrimaryButton'),
      onPressPrimaryButton: () => {
        // Not waited for: the popup is hidden at once, while the settings are still opening.
        void openLocationSettings();
        Popup.hide();
      },
      secondaryButtonText: translate('restaurantDetail.bottomSheetSecondaryButton'),
      onPressSecondaryButton: () => {
        Popup.hide();
        leavePage();
      },
    };
    Popup.show(popup);
    return popup;
  });
  useEffect(() => {
    if (!isFocused || !isMissing) return;
    const popup = show();
    // Runs when a place has come, when the page loses focus and when it unmounts. If the place is
    // still missing on return, the effect asks again.
    return () => Popup.hide(popup);
  }, [isFocused, isMissing]);
}
