import { dropRoutes, navigationRef } from '#/services/navigation/navigationRef';

import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { AuthRoutes } from './routes';

/**
 * Takes every step of signing in out of the stack: nobody who is signed in comes back to one. Who has gone elsewhere
 * while the answer was on its way stays there.
 */
export const leaveSignIn = (): void => dropRoutes('Signup', 'SignupExternal', 'OTP', 'UserInfo');

/**
 * Returns what tells whether nobody has sent another number since: who has gone back and handed the phone on must not be
 * signed in on it by a late answer.
 */
export function markSignIn(): () => boolean {
  const numberNow = () => getItemFromStorage(StorageKeyEnum.PhoneNumber);
  const marked = numberNow();
  return () => numberNow() === marked;
}

/**
 * Begins again with the start page, and above it the page that has asked for somebody signed in. A link that ends at
 * the start has waited there, and comes along.
 */
export function startAnew(page?: AuthRoutes['Signup']['page']): void {
  const start = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Split');
  const routes = [{ name: 'Split', params: start?.params }, ...(page ? [page] : [])];
  navigationRef.resetRoot({ routes });
}
