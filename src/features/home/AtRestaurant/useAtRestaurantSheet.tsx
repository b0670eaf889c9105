import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { atRestaurantBottomSheetIsOpen } from '#/features/discovery/data/atRestaurantSheet';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { useWhen } from '#/ui/Screen/useOnChange';

import { AtRestaurantBottomSheet } from './AtRestaurantBottomSheet';
import { AtRestaurantBottomSheetFooter } from './AtRestaurantBottomSheetFooter';
import { AtRestaurantBottomSheetHeader } from './AtRestaurantBottomSheetHeader';
import { useRestaurantsHere } from './useRestaurantsHere';

/** Asks once whether people who want to collect an order are in a restaurant already. */
export function useAtRestaurantSheet(): void {
  const isInFront = useIsFocused();
  const isPickup = useGetMerchant() === MerchantEnum.Pickup;
  const isPermitted = useGetLocationPermissionStatus() === true;
  const isVisit = isInFront && isPickup;
  const isInRestaurant = useRestaurantsHere(isPickup && isPermitted).length > 0;

  useWhen(isVisit && isInRestaurant, () => {
    if (atRestaurantBottomSheetIsOpen.read()) return;
    atRestaurantBottomSheetIsOpen.write(true);
    CustomBottomSheet.show({
      snapPoints: ['50%', '90%'],
      scrollable: true,
      header: <AtRestaurantBottomSheetHeader />,
      children: <AtRestaurantBottomSheet />,
      footer: <AtRestaurantBottomSheetFooter />,
    });
  });

  // The next visit would be too late for the question, also when this one found no restaurant in time.
  useEffect(
    () => (isVisit ? () => atRestaurantBottomSheetIsOpen.write(true) : undefined),
    [isVisit],
  );
}
