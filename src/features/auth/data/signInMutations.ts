import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

import { authKeyFactory } from './authKeyFactory';
import type {
  AuthTokens,
  ExternalLoginInfo,
  GenerateOtpRequest,
  SaveProfileRequest,
  ValidateOtpRequest,
  ValidateOtpResult,
} from './signIn';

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

/** Whether an account belongs to somebody whom Apple, Google or Facebook has recognised. */
export const useCheckExternalLoginMutation = () =>
  useFetchByMutation<{ isLogin?: boolean; token?: AuthTokens }, ExternalLoginInfo>({
    mutationKey: authKeyFactory.checkExternalLogin(),
    path: AuthEndpointEnum.checkExternalLogin,
  });
