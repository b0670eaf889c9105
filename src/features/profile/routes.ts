/*
 * Maps the route names of the profile area to the screens that draw them, with their title key,
 * header parameters and access. A screen's module is imported through `lazyScreen`, so its code is
 * asked for by a dynamic import and not along with this table. The parameter types and the table
 * are tied by `RouteEntries<ProfileRoutes>`, so a route is added or renamed in both places.
 */
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { fastFromBottom, type HeaderAlone, type RouteEntries } from '#/ui/Screen/routes';

/**
 * What a caller may pass to each route. The `merchant` and `fromScreen` fields are optional, so a
 * screen that reads them has to cope with undefined.
 */
export interface ProfileRoutes {
  FaqScreen: HeaderAlone;
  HelpCenter: HeaderAlone;
  FaqDetail: HeaderAlone;
  UserInformation: { merchant?: string };
  Profile: { fromScreen?: string };
  MySavedCards: { merchant?: string };
  GenerateCodeScreen: { merchant?: string };
  Settings: { merchant?: string };
  DeleteAccount: HeaderAlone;
  DeleteAccountFeedback: HeaderAlone;
}

/** The profile's pages look alike in every channel. */
const redBack = { backIconColor: 'brand-red' } as const;

/**
 * `MySavedCards` alone leaves out `isPrivate`, so it falls to the default for route entries, while
 * the others state false. Entries with another back icon spread `redBack` into a new object, which
 * leaves the shared one unchanged. `FaqDetail` has no title key here.
 */
export const profileRoutes: RouteEntries<ProfileRoutes> = {
  FaqScreen: {
    screen: lazyScreen(() => import('./Faq/FaqScreen')),
    title: 'help.center.faq',
    params: redBack,
    isPrivate: false,
  },
  HelpCenter: {
    screen: lazyScreen(() => import('./HelpCenter/HelpCenterScreen')),
    title: 'help.center.title',
    params: redBack,
    isPrivate: false,
  },
  FaqDetail: {
    screen: lazyScreen(() => import('./FaqDetail/FaqDetailScreen')),
    params: redBack,
    isPrivate: false,
  },
  UserInformation: {
    screen: lazyScreen(() => import('./UserInformation/UserInformationScreen')),
    title: 'userInformation.header',
    params: { ...redBack, backIconSource: 'alt_arrow_left' },
    isPrivate: false,
  },
  Profile: {
    screen: lazyScreen(() => import('./Profile/ProfileScreen')),
    title: 'profile.title',
    params: redBack,
    isPrivate: false,
  },
  MySavedCards: {
    screen: lazyScreen(() => import('./MySavedCards/MySavedCardsScreen')),
    title: 'profile.vertical.menu3',
    params: { ...redBack, backIconSource: 'alt_arrow_left' },
  },
  GenerateCodeScreen: {
    screen: lazyScreen(() => import('./GenerateCode/GenerateCodeScreen')),
    title: 'generateCode.inviteFriend',
    params: redBack,
    isPrivate: false,
  },
  Settings: {
    screen: lazyScreen(() => import('./Settings/SettingsScreen')),
    title: 'settings.header',
    params: redBack,
    isPrivate: false,
  },
  DeleteAccount: {
    screen: lazyScreen(() => import('./DeleteAccount/DeleteAccountScreen')),
    title: 'deleteAccount.title',
    params: { ...redBack, backIconSource: 'clear' },
    options: fastFromBottom,
    isPrivate: false,
  },
  DeleteAccountFeedback: {
    screen: lazyScreen(() => import('./DeleteAccountFeedback/DeleteAccountFeedbackScreen')),
    title: 'deleteAccountFeedback.title',
    params: redBack,
    isPrivate: false,
  },
};
