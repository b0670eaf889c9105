import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { favoriteRestaurantsPageViewEvent } from '#/features/profile/events';
import { currentMerchant, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { MerchantLook } from '#/services/channel/merchantLook';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ChannelToggle } from '#/ui/ToggleSwitch/ChannelToggle';

import { useFavoriteRestaurant, useGetFavoritesRestaurants } from '../data/favouriteRestaurant';
import { SlugEnum, type Store } from '../data/store';
import { useOpenRestaurant } from '../useOpenRestaurant';
import { FavoriteRestaurantsView } from './FavoriteRestaurantsView';

/** The restaurants that somebody likes, for delivery or for take-away. From the start screen both can be seen. */
export function FavoriteRestaurantsScreen() {
  const { navigation, params } = useScreen<'FavoriteRestaurants'>();
  const { fromScreen, isNavigateFromProfile = false } = params;
  const isFromSplit = fromScreen === MerchantEnum.Split;
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const [isPickupChosen, setPickup] = useState(merchant === MerchantEnum.Pickup);
  // Elsewhere the channel is chosen already, and a link may bring another one to the open page.
  const isPickup = isFromSplit ? isPickupChosen : merchant === MerchantEnum.Pickup;
  usePageChannel(isFromSplit ? MerchantEnum.Split : undefined);
  useLook(isFromSplit, isPickup);
  useHeader({
    themeColor: isNavigateFromProfile ? 'brand-red' : themeColor,
    bottomMiddle: isFromSplit && (
      <ChannelToggle opposite isPickup={isPickup} onToggle={setPickup} />
    ),
  });

  const { query, removeOrAdd } = useFavourites(isPickup);
  useViewReport(query, isPickup);

  const open = useOpenRestaurant({
    merchant: isPickup ? MerchantEnum.Pickup : MerchantEnum.Delivery,
    type: 'Favorite Restaurants',
    page: 'Favorite Page',
    slug: SlugEnum.favoriteRestaurants,
  });

  return (
    <FavoriteRestaurantsView
      query={query}
      merchant={merchant}
      isNavigateFromProfile={isNavigateFromProfile}
      onNavigateDiscover={() =>
        isFromSplit
          ? navigation.navigate('Split')
          : navigation.navigate('MainTab', { screen: 'Home' })
      }
      onNavigateRestaurant={open}
      onChangeIsFavoriteValue={removeOrAdd}
    />
  );
}

/** The start screen's favourites look like the channel that they are for, though none is chosen. */
function useLook(isFromSplit: boolean, isPickup: boolean) {
  const merchant = useGetMerchant();
  const { toggleMerchant } = useTheme();
  const isInFront = useIsFocused() && isFromSplit && merchant === MerchantEnum.Split;

  const show = useEffectEvent((look: MerchantLook) => void toggleMerchant(look));
  useEffect(() => {
    if (isInFront) show(isPickup ? MerchantLook.pickup : MerchantLook.delivery);
  }, [isInFront, isPickup]);

  const leave = useEffectEvent(() => {
    if (currentMerchant.read() === MerchantEnum.Split) show(MerchantLook.delivery);
  });
  useEffect(() => () => leave(), []);
}

function useFavourites(isPickup: boolean) {
  const { location } = useAddress();
  const { currentPosition } = useCurrentPosition();
  const { deliverySalesChannelId, pickupSalesChannelId } = useSalesChannelId();
  const { toggleFavorite } = useFavoriteRestaurant();
  const salesChannelId = isPickup ? pickupSalesChannelId : deliverySalesChannelId;
  // An order is collected near the phone, wherever it would be delivered to.
  const place = isPickup ? (currentPosition ?? location) : location;

  return {
    query: useGetFavoritesRestaurants({ ...place, salesChannelId }),
    removeOrAdd: ({ id, isFavorite }: Store) => toggleFavorite(id, isFavorite, salesChannelId),
  };
}

/** One view for the opening and for each switch between the channels, as soon as the list is there. */
function useViewReport(
  { data, isSuccess }: { data?: unknown[]; isSuccess: boolean },
  isPickup: boolean,
) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const reported = useRef<boolean>(undefined);
  const report = useEffectEvent(() => {
    if (!isSuccess || reported.current === isPickup) return;
    reported.current = isPickup;
    favoriteRestaurantsPageViewEvent(merchant, data, isLoggedIn);
  });
  useEffect(() => report(), [isSuccess, isPickup]);
}
