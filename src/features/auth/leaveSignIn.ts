import { dropRoutes, navigationRef } from '#/services/navigation/navigationRef';

import type { AuthRoutes } from './routes';

/** Takes every step of signing in out of the stack: nobody who is signed in comes back to one. */
export const leaveSignIn = (): void => dropRoutes('Signup', 'SignupExternal', 'OTP', 'UserInfo');

/**
 * Begins again with the start page, and above it the page that has asked for somebody signed in. A link that ends at
 * the start has waited there, and comes along.
 */
export function startAnew(page?: AuthRoutes['Signup']['page']): void {
  const start = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Split');
  const routes = [{ name: 'Split', params: start?.params }, ...(page ? [page] : [])];
  navigationRef.resetRoot({ routes });
}
