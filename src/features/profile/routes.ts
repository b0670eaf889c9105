import { fastFromBottom, type HeaderAlone, type RouteEntries } from '#/ui/Screen/routes';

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

export const profileRoutes: RouteEntries<ProfileRoutes> = {
  FaqScreen: { title: 'help.center.faq', isPrivate: false },
  HelpCenter: { title: 'help.center.title', isPrivate: false },
  FaqDetail: { isPrivate: false },
  UserInformation: { title: 'userInformation.header', isPrivate: false },
  Profile: { title: 'profile.title', isPrivate: false },
  MySavedCards: { title: 'profile.vertical.menu3', isPrivate: true },
  GenerateCodeScreen: { title: 'generateCode.inviteFriend', isPrivate: false },
  Settings: { title: 'settings.header', isPrivate: false },
  DeleteAccount: { options: fastFromBottom, isPrivate: false },
  DeleteAccountFeedback: { isPrivate: false },
};
