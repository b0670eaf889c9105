import { withQuery } from '#/services/endpoints/apiPath';
import { AuthEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { authKeyFactory } from './authKeyFactory';

/** Confirms the user's e-mail address with the key of the link that was sent there. */
export const useGetConfirmEmail = (verifiedKey: string, enabled: boolean) =>
  useFetchByQuery<{ isSuccess?: boolean; isExpired?: boolean }>({
    queryKey: authKeyFactory.confirmEmail(),
    path: withQuery(AuthEndpointEnum.confirmEmail, { verifiedKey }),
    enabled,
  });

/** Sends the link that confirms the e-mail address once more. */
export const useResendEmailMutation = () =>
  useFetchByMutation({
    mutationKey: authKeyFactory.resendEmail(),
    method: RequestMethodEnum.POST,
    path: AuthEndpointEnum.resendEmail,
  });
