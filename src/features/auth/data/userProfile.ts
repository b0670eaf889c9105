/** The signed-in user as the back end knows them. Any field may be missing. */
export interface UserProfile {
  uid?: string;
  firstname?: string;
  lastname?: string;
  email?: string;
  isEmailVerified?: boolean;
  /** Another account uses the same address. */
  isDuplicatedEmail?: boolean;
  emailUpdatedDate?: string;
  isEmailPermitted?: boolean;
  isSmsPermitted?: boolean;
  isPushNotificationPermitted?: boolean;
  /** Calling code and national number in one: "+905551112233". */
  telephoneNumber?: string;
  countryCode?: string;
  countryShortCode?: string;
  birthDate?: string;
  gender?: number;
  teamId?: ProfileTeam['teamId'];
  referralCode?: string;
  isWallet?: boolean;
  /** The user still has an account of the wallet's first version. */
  oldWallet?: boolean;
  isApproved?: boolean;
  createdAt?: string;
}

export interface ProfileTeam {
  teamId: number;
  name: string;
}
