import { translate } from '#/i18n/translate';
import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type {
  FeedbackType,
  PermissionTypeEnum,
  PermissionValueEnum,
} from '#/services/enums/userEnums';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { queryClient } from '#/services/query/queryClient';
import { Toast } from '#/ui/Toast/Toast';

import { authKeyFactory } from './authKeyFactory';
import type { ProfileTeam, UserProfile } from './userProfile';

const refreshProfile = () =>
  void queryClient.invalidateQueries({ queryKey: authKeyFactory.getProfile() });

export interface ProfileUpdate {
  firstname: string;
  lastname: string;
  email: string;
  birthDate?: string;
  /** 1 male, 2 female, 3 not given. */
  gender?: number;
  teamId?: ProfileTeam['teamId'];
}

export const useProfileUpdateMutation = (onSuccess?: (profile: UserProfile) => void) =>
  useFetchByMutation<UserProfile, ProfileUpdate>({
    mutationKey: authKeyFactory.updateProfile(),
    method: RequestMethodEnum.PUT,
    path: AuthEndpointEnum.user,
    onSuccess: ({ data }) => {
      onSuccess?.(data);
      refreshProfile();
    },
    // This call is refused with sentences, not with codes.
    onError: ({ response }) => {
      const body = response?.data as Partial<ApiResponse> | undefined;
      Toast.show({ type: 'error', text: body?.message || translate('BE.unExpectedError') });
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
    onSuccess: () => {
      onSuccess?.();
      refreshProfile();
    },
  });

/** Sends the link that confirms the e-mail address once more. */
export const useResendEmailMutation = () =>
  useFetchByMutation({
    mutationKey: authKeyFactory.resendEmail(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.resendEmail,
  });

export const useDeleteAccountMutation = () =>
  useFetchByMutation({
    mutationKey: authKeyFactory.deleteAccount(),
    method: RequestMethodEnum.DELETE,
    path: AuthEndpointEnum.deleteAccount,
  });

/** Why a user leaves. Sent before the account is deleted. */
export const useDeleteAccountFeedbackMutation = () =>
  useFetchByMutation<unknown, { feedbackText: string; feedbackType: FeedbackType }>({
    mutationKey: authKeyFactory.deleteAccountFeedback(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.deleteAccountFeedback,
  });
