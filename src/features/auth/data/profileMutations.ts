import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type {
  FeedbackType,
  PermissionTypeEnum,
  PermissionValueEnum,
} from '#/services/enums/userEnums';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { queryClient } from '#/services/query/queryClient';

import { authKeyFactory } from './authKeyFactory';

export const invalidateProfile = () =>
  void queryClient.invalidateQueries({ queryKey: authKeyFactory.getProfile() });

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
      invalidateProfile();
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
