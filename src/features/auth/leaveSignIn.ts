import { dropRoutes, navigationRef } from '#/services/navigation/navigationRef';

/** Takes every step of signing in out of the stack: nobody who is signed in comes back to one. */
export const leaveSignIn = (): void => dropRoutes('Signup', 'SignupExternal', 'OTP', 'UserInfo');

/** Begins again with the start page. A link that needs somebody signed in has waited there, and comes along. */
export function startAnew(): void {
  const start = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Split');
  navigationRef.resetRoot({ routes: [{ name: 'Split', params: start?.params }] });
}
