import { useEffect } from 'react';

import { setCrashUser } from '#/platform/crashReports';
import { withQuery } from '#/services/endpoints/apiPath';
import { AuthEndpointEnum } from '#/services/endpoints/endpoints';
import { ExternalLoginPermissionEnum } from '#/services/enums/userEnums';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { authKeyFactory } from './authKeyFactory';
import type { ProfileTeam, UserProfile } from './userProfile';

/** The signed-in user. The start-up fetches the profile; most others pass false and read it. */
export function useProfileQuery(enabled: boolean) {
  const query = useFetchByQuery<UserProfile>({
    queryKey: authKeyFactory.getProfile(),
    path: AuthEndpointEnum.user,
    enabled,
  });
  const { data } = query;

  useEffect(() => {
    if (!data) return;
    const { uid, telephoneNumber, firstname, lastname } = data;
    setCrashUser({ id: uid, phoneNumber: telephoneNumber, firstname, lastname });
  }, [data]);

  return query;
}

/** The teams among which a user can choose. */
export const useProfileTeamQuery = (enabled: boolean) =>
  useFetchByQuery<ProfileTeam[]>({
    queryKey: authKeyFactory.getProfileTeam(),
    path: AuthEndpointEnum.teams,
    enabled,
  });

/** Confirms the user's e-mail address with the key of the link that was sent there. */
export const useGetConfirmEmail = (verifiedKey: string, enabled: boolean) =>
  useFetchByQuery<{ isSuccess?: boolean; isExpired?: boolean }>({
    queryKey: authKeyFactory.confirmEmail(),
    path: withQuery(AuthEndpointEnum.confirmEmail, { verifiedKey }),
    enabled,
  });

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

export const useGetMembershipQuery = () =>
  useFetchByQuery<unknown>({
    queryKey: authKeyFactory.getMembership(),
    path: AuthEndpointEnum.membership,
  });
