import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

import { authKeyFactory } from './authKeyFactory';

/** Confirms the user's e-mail address with the key of the link that was sent there. Each call asks anew. */
export const useGetConfirmEmail = () =>
  useFetchByMutation<{ isSuccess?: boolean; isExpired?: boolean }, { verifiedKey: string }>({
    mutationKey: authKeyFactory.confirmEmail(),
    path: AuthEndpointEnum.confirmEmail,
  });

/** Sends the link that confirms the e-mail address once more. */
export const useResendEmailMutation = () =>
  useFetchByMutation({
    mutationKey: authKeyFactory.resendEmail(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.resendEmail,
  });
