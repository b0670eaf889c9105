import { dropRoutes } from '#/services/navigation/navigationRef';

/** Takes every step of signing in out of the stack: nobody who is signed in comes back to one. */
export const leaveSignIn = (): void => dropRoutes('Signup', 'SignupExternal', 'OTP', 'UserInfo');
