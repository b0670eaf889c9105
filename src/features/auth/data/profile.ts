import { useEffect } from 'react';

import { hasText, translate } from '#/i18n/translate';
import { setCrashUser } from '#/platform/crashReports';
import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { PermissionTypeEnum, PermissionValueEnum } from '#/services/enums/userEnums';
import { isListOfRecords, isRecord } from '#/services/http/answerShape';
import { hasNoAnswer } from '#/services/http/answer';
import { answerQuery, changeAnswer, refreshAnswer, useAnswer } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { untilKnown } from '#/services/query/untilKnown';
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

/** The signed-in user. */
export const userProfile = answerQuery<UserProfile>({
  queryKey: authKeyFactory.getProfile(),
  path: AuthEndpointEnum.user,
  accepts: isRecord,
});

/** The signed-in user as the app knows them. It asks for nothing: the start-up has done so. */
export const useProfile = (): UserProfile | undefined => useAnswer(userProfile);

/** Asks who is signed in, and with `retryAfter` again after so many milliseconds until there is an answer. */
export function useProfileQuery(enabled: boolean, retryAfter?: number) {
  const query = useFetchByQuery({
    ...userProfile,
    enabled,
    refetchInterval: untilKnown(retryAfter),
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
export const profileTeams = answerQuery<ProfileTeam[]>({
  needs: ['teamId', 'name'],
  queryKey: authKeyFactory.getProfileTeam(),
  path: AuthEndpointEnum.teams,
  accepts: isListOfRecords,
});

export const useProfileTeamQuery = (enabled: boolean) =>
  useFetchByQuery({ ...profileTeams, enabled });

export const refreshProfile = (): void => refreshAnswer(userProfile);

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
    // The answer is the profile as it now is: what was cleared is missing in it.
    onSuccess: ({ data }) => changeAnswer(userProfile, (profile) => data ?? profile),
    // This call is refused with sentences, and only sometimes with a code.
    onError: (error) => {
      if (hasNoAnswer(error)) return;
      const message = backEndMessage(error) || 'unExpectedError';
      const key = `BE.${message}`;
      showToast({ type: 'error', text: hasText(key) ? translate(key) : message });
    },
  });

const PERMISSION_MARKS: Partial<Record<PermissionTypeEnum, keyof UserProfile>> = {
  [PermissionTypeEnum.SMS]: 'isSmsPermitted',
  [PermissionTypeEnum.EMAIL]: 'isEmailPermitted',
  [PermissionTypeEnum.PUSH_NOTIFICATION]: 'isPushNotificationPermitted',
};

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
    onSuccess: (_answer, { permissionType, permissionValue }) => {
      const mark = PERMISSION_MARKS[permissionType];
      const isPermitted = permissionValue === PermissionValueEnum.PERMITTED;
      changeAnswer(userProfile, (profile) =>
        mark ? { ...profile, [mark]: isPermitted } : profile,
      );
      onSuccess?.();
    },
    // The choice may be kept although the answer got lost.
    onError: refreshProfile,
  });
