import type { ExternalLoginPermissionEnum } from '#/services/enums/userEnums';

export interface AuthTokens {
  token: string;
  refreshToken: string;
}

/** Somebody whom Apple, Google or Facebook has recognised. */
export interface ExternalLoginInfo {
  externalLoginId: string;
  externalLoginType: ExternalLoginPermissionEnum;
  externalLoginToken?: string;
}

interface PhoneOwner {
  /** Calling code, for example "+90". */
  countryCode?: string;
  countryShortCode?: string;
  /** The national number without blanks. */
  phoneNumber: string;
  /** The telephone number again. */
  secret: string;
  deviceUniqueId: string;
}

interface DeviceDetails {
  /** Where push messages go; empty when there is none. */
  firebaseToken: string;
  deviceModel: string;
  deviceOS: string;
  deviceOSVersion: string;
  deviceBrand: string;
}

export interface GenerateOtpRequest extends PhoneOwner {
  /** With it in the message, Android hands the code to the app. */
  AndroidHashCode?: string;
}

export interface ValidateOtpRequest extends PhoneOwner, DeviceDetails {
  otpCode: string;
  externalLoginInfo?: ExternalLoginInfo;
}

export interface ValidateOtpResult extends Partial<AuthTokens> {
  userId?: string;
  isUserExist: boolean;
  isWallet?: boolean;
  /** For a new user: allows the profile to be saved. */
  validateSecretKey?: string;
}

export interface SaveProfileRequest extends DeviceDetails {
  firstname: string;
  lastname: string;
  /** Calling code and national number in one. */
  telephoneNumber: string;
  countryShortCode?: string;
  referralCode: string;
  deviceUniqueId: string;
  userContract: boolean;
  isSmsPermitted: boolean;
  externalLoginInfo?: ExternalLoginInfo;
  validateSecretKey?: string;
}
