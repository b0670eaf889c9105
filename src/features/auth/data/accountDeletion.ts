import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { FeedbackType } from '#/services/enums/userEnums';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

import { authKeyFactory } from './authKeyFactory';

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
