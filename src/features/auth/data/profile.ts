import { useEffect } from 'react';

import { hasText, translate } from '#/i18n/translate';
import { setCrashUser } from '#/platform/crashReports';
import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { PermissionTypeEnum, PermissionValueEnum } from '#/services/enums/userEnums';
import { isListOfRecords, isRecord } from '#/services/http/answerShape';
import type { ApiResponse } from '#/services/http/apiResponse';
import { hasNoAnswer } from '#/services/http/answer';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';
import { backEndMessage } from '#/ui/Toast/backEndToast';
import { showToast } from '#/ui/Toast/showToast';

import { authKeyFactory } from './authKeyFactory';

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

/**
 * The signed-in user. The start-up fetches the profile, and with `retryAfter` asks again after so many milliseconds
 * until it is there; most others pass false and read it.
 */
export function useProfileQuery(enabled: boolean, retryAfter?: number) {
  const query = useFetchByQuery<UserProfile>({
    queryKey: authKeyFactory.getProfile(),
    path: AuthEndpointEnum.user,
    enabled,
    accepts: isRecord,
    refetchInterval: ({ state }) => (state.data ? false : retryAfter),
  });
  const { data } = query;

  useEffect(() => {
    if (!data) return;
    const { uid, telephoneNumber, firstname, lastname } = data;
    setCrashUser({ id: uid, phoneNumber: telephoneNumber, firstname, lastname });
  }, [data]);

  return query;
}

/** Who could not be asked about may have a wallet. */
export const lacksWallet = (profile: UserProfile | undefined): boolean =>
  profile !== undefined && profile.isWallet !== true;

/** The teams among which a user can choose. */
export const useProfileTeamQuery = (enabled: boolean) =>
  useFetchByQuery<ProfileTeam[]>({
    needs: ['teamId', 'name'],
    queryKey: authKeyFactory.getProfileTeam(),
    path: AuthEndpointEnum.teams,
    enabled,
    accepts: isListOfRecords,
  });

/** The answer of an update is the profile as it now is: what was cleared is missing in it. */
const storeProfile = (profile: UserProfile | null) =>
  queryClient.setQueryData<ApiResponse<UserProfile>>(
    authKeyFactory.getProfile(),
    (body) => body && { ...body, data: profile ?? body.data },
  );

export const refreshProfile = (): void =>
  void queryClient.invalidateQueries({ queryKey: authKeyFactory.getProfile() });

export interface ProfileUpdate {
  firstname: string;
  lastname: string;
  email: string;
  birthDate?: string | Date;
  /** 1 male, 2 female, 3 not given. */
  gender?: number;
  /** Empty for no team. */
  teamId?: ProfileTeam['teamId'] | '';
}

/** Tells why the update was refused. Without an answer it says nothing: whoever has asked looks at the profile first. */
export const useProfileUpdateMutation = () =>
  useFetchByMutation<UserProfile | null, ProfileUpdate>({
    mutationKey: authKeyFactory.updateProfile(),
    method: RequestMethodEnum.PUT,
    path: AuthEndpointEnum.user,
    onSuccess: ({ data }) => {
      storeProfile(data);
      refreshProfile();
    },
    // This call is refused with sentences, and only sometimes with a code.
    onError: (error) => {
      if (hasNoAnswer(error)) return;
      const message = backEndMessage(error) || 'unExpectedError';
      const key = `BE.${message}`;
      showToast({ type: 'error', text: hasText(key) ? translate(key) : message });
    },
  });

interface PermissionUpdate {
  permissionType: PermissionTypeEnum;
  permissionValue: PermissionValueEnum;
}

/** Says by which ways the operator may write to the user. */
export const useUpdateUserPermissionsMutation = (onSuccess?: () => void) =>
  useFetchByMutation<unknown, PermissionUpdate>({
    mutationKey: authKeyFactory.updateUserPermissions(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.updateUserPermission,
    onSuccess: () => onSuccess?.(),
    // After a failure too: the choice may be kept although the answer got lost.
    onSettled: refreshProfile,
  });
