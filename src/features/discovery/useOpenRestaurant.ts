import { useNavigation } from '@react-navigation/native';

import { useProfile } from '#/features/auth/data/profile';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';

import type { Slug, Store } from './data/store';
import { restaurantSelectedEvent } from './events';

interface List {
  /** For which channel the press is reported; without one, for the card's own. */
  merchant?: Merchant;
  /** The kind of list, in reports. */
  type: string;
  /** In reports; without one, the route in front. */
  page?: string;
  /** What the restaurant's page is told of the list. */
  slug?: Slug;
  /** Takes the restaurant in place of opening it. */
  onSelectRestaurant?: (store: Store) => void;
}

/** What a press on a restaurant does in a list. The channel that the card acts for becomes the app's. */
export function useOpenRestaurant({ merchant, type, page, slug, onSelectRestaurant }: List) {
  const navigation = useNavigation();
  const { isLoggedIn } = useAuthContext();
  const profile = useProfile();

  return (store: Store, index?: number, cardMerchant = currentMerchant.read()) => {
    const channel = merchant ?? cardMerchant;
    const from = page ?? currentRouteName();
    restaurantSelectedEvent(channel, store, isLoggedIn, index, type, from, profile?.uid);
    currentMerchant.write(cardMerchant);
    if (onSelectRestaurant) onSelectRestaurant(store);
    else navigation.navigate('RestaurantDetail', { storeId: store.id, slug });
  };
}
