import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { RootStackParamList } from '#/app/navigation/routeParameters';
import { useAuthContext } from '#/services/session/auth.context';

interface Navigation {
  replace: (name: 'Signup', parameters: RootStackParamList['Signup']) => void;
}

/**
 * Links lead guests to pages that only users can use: signing in takes the page's place, and leads back to it. Gives
 * whether somebody is.
 */
export function useSignInFirst(navigation: Navigation): boolean {
  const { name, params } = useRoute();
  const { isLoggedIn = false } = useAuthContext();
  const ask = useEffectEvent(() =>
    navigation.replace('Signup', { isDefaultHeader: false, page: { name, params } }),
  );
  useEffect(() => {
    if (!isLoggedIn) ask();
  }, [isLoggedIn]);
  return isLoggedIn;
}
