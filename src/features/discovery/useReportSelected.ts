import { useProfile } from '#/features/auth/data/profile';
import type { Merchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import type { Store } from './data/store';
import { restaurantSelectedEvent } from './events';

interface Selection {
  store: Store;
  merchant: Merchant;
  /** Its place in the list. */
  index?: number;
  /** The kind of list. */
  type: string;
  page: string;
}

/** Reports that somebody opens a restaurant from a list. */
export function useReportSelected() {
  const { isLoggedIn } = useAuthContext();
  const profile = useProfile();

  return ({ store, merchant, index, type, page }: Selection) =>
    restaurantSelectedEvent(merchant, store, isLoggedIn, index, type, page, profile?.uid);
}
