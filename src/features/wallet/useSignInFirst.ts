import { useEffect, useEffectEvent } from 'react';

import { useAuthContext } from '#/services/session/auth.context';

interface Navigation {
  replace: (name: 'Signup', parameters: { isDefaultHeader: boolean }) => void;
}

/** Links lead guests to pages that only users can use: signing in takes the page's place. Gives whether somebody is. */
export function useSignInFirst(navigation: Navigation): boolean {
  const { isLoggedIn = false } = useAuthContext();
  const ask = useEffectEvent(() => navigation.replace('Signup', { isDefaultHeader: false }));
  useEffect(() => {
    if (!isLoggedIn) ask();
  }, [isLoggedIn]);
  return isLoggedIn;
}
