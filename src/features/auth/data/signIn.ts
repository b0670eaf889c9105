import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { readDeviceDetails } from '../deviceDetails';
import type { NewUser } from '../rules/newUser';
import { authKeyFactory } from './authKeyFactory';
import type { ExternalLoginInfo } from './externalLogin';
import type { AuthTokens } from './session';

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

type DeviceDetails = Awaited<ReturnType<typeof readDeviceDetails>>;

export interface GenerateOtpRequest extends PhoneOwner {
  /** With it in the message, Android hands the code to the app. */
  AndroidHashCode?: string;
}

interface ValidateOtpRequest extends PhoneOwner, DeviceDetails {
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

interface SaveProfileRequest extends DeviceDetails, NewUser {
  /** Calling code and national number in one. */
  telephoneNumber: string;
  countryShortCode?: string;
  externalLoginInfo?: ExternalLoginInfo;
  validateSecretKey?: string;
}

/** Sends a one-time code by SMS. `maxTrySeconds`: how long the next one has to wait. */
export const useGenerateOtpMutation = () =>
  useFetchByMutation<{ maxTrySeconds?: number }, GenerateOtpRequest>({
    mutationKey: authKeyFactory.generateOtp(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.generateOTP,
  });

export const useValidateOtpMutation = () =>
  useFetchByMutation<ValidateOtpResult, ValidateOtpRequest>({
    mutationKey: authKeyFactory.validateOtp(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.validateOTP,
  });

/** Opens the account of a new user. */
export const useSaveProfileMutation = () =>
  useFetchByMutation<AuthTokens, SaveProfileRequest>({
    mutationKey: authKeyFactory.saveProfile(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.saveProfile,
  });

export const useGetMembershipQuery = () =>
  useFetchByQuery<unknown>({
    queryKey: authKeyFactory.getMembership(),
    path: AuthEndpointEnum.membership,
  });
