import { useEffect } from 'react';

import { useProfile } from '#/features/auth/data/profile';
import { useAuthContext } from '#/services/session/auth.context';

import { watchOrdersInDoubt } from './orderInDoubt';

/**
 * Finds out what has become of orders without an answer, and tells people wherever they are. Before the launch is over
 * nobody would see it.
 */
export function useOrdersInDoubt(isLaunched: boolean): void {
  const { isLoggedIn } = useAuthContext();
  // After some sign-ins the profile is the first to tell whose orders they are.
  const userId = useProfile()?.uid;
  useEffect(
    () => (isLaunched && isLoggedIn ? watchOrdersInDoubt() : undefined),
    [isLaunched, isLoggedIn, userId],
  );
}
