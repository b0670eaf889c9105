import { AuthEndpointEnum } from '#/services/endpoints/endpoints';
import { ExternalLoginPermissionEnum } from '#/services/enums/userEnums';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { authKeyFactory } from './authKeyFactory';
import type { AuthTokens } from './session';

/** Somebody whom Apple, Google or Facebook has recognised. */
export interface ExternalLoginInfo {
  externalLoginId: string;
  externalLoginType: ExternalLoginPermissionEnum;
  externalLoginToken?: string;
}

interface ExternalLoginPermissions {
  externalLoginPermissionDetail?: { type: ExternalLoginPermissionEnum; isActive: boolean }[];
  /** The same by name; a provider that the answer lacks is absent. */
  mappedExternalLogin?: { apple?: boolean; google?: boolean; facebook?: boolean };
}

export const useExternalLoginPermissionQuery = () =>
  useFetchByQuery<ExternalLoginPermissions>({
    queryKey: authKeyFactory.getExternalLogin(),
    path: AuthEndpointEnum.externalLoginPermission,
    select: withPermissionsByName,
  });

function withPermissionsByName(
  body: ApiResponse<ExternalLoginPermissions>,
): ApiResponse<ExternalLoginPermissions> {
  const isActive = (provider: ExternalLoginPermissionEnum) =>
    body.data?.externalLoginPermissionDetail?.find(({ type }) => type === provider)?.isActive;
  const mappedExternalLogin = {
    apple: isActive(ExternalLoginPermissionEnum.APPLE),
    google: isActive(ExternalLoginPermissionEnum.GOOGLE),
    facebook: isActive(ExternalLoginPermissionEnum.FACEBOOK),
  };
  return { ...body, data: { ...body.data, mappedExternalLogin } };
}

/** Whether an account belongs to somebody whom Apple, Google or Facebook has recognised. */
export const useCheckExternalLoginMutation = () =>
  useFetchByMutation<{ isLogin?: boolean; token?: AuthTokens }, ExternalLoginInfo>({
    mutationKey: authKeyFactory.checkExternalLogin(),
    path: AuthEndpointEnum.checkExternalLogin,
  });
