import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { noSwipeBack, type RouteEntries } from '#/ui/Screen/routes';

import { AuthHeader } from './AuthHeader/AuthHeader';
import type { ExternalLoginInfo } from './data/externalLogin';

/** Where people go on once they are signed in. */
interface AfterSignIn {
  isBasket?: boolean;
  isWallet?: boolean;
  /** It has asked for somebody signed in. */
  page?: { name: string; params?: object };
}

/** What the header of the sign-in screens reads. */
export interface SignInHeader {
  title?: string;
  /** Runs in place of the usual way back, for the icon alone. */
  onBackPress?: () => void;
}

export interface AuthRoutes {
  Signup: AfterSignIn & SignInHeader;
  OTP: AfterSignIn & SignInHeader & { externalLoginInfo?: ExternalLoginInfo };
  UserInfo: AfterSignIn &
    SignInHeader & { externalLoginInfo?: ExternalLoginInfo; validateSecretKey?: string };
  SignupExternal: AfterSignIn & { externalLoginInfo?: ExternalLoginInfo };
}

const authHeader: NativeStackNavigationOptions = {
  header: ({ route }) => <AuthHeader route={route} />,
};

export const authRoutes: RouteEntries<AuthRoutes> = {
  Signup: {
    screen: lazyScreen(() => import('./Signup/SignupScreen')),
    title: 'signup.title',
    options: authHeader,
    isPrivate: false,
  },
  OTP: {
    screen: lazyScreen(() => import('./OTP/OTPScreen')),
    options: authHeader,
  },
  UserInfo: {
    screen: lazyScreen(() => import('./UserInfo/UserInfoScreen')),
    title: 'signup.userInfoTitle',
    options: { ...authHeader, ...noSwipeBack },
    isPrivate: false,
  },
  SignupExternal: {
    screen: lazyScreen(() => import('./SignupExternal/SignupExternalScreen')),
    title: 'signup.title',
    params: { isDefaultHeader: false, themeColor: 'brand-red' },
    isPrivate: false,
  },
};
