import type { MasterpassError } from '#/platform/masterpass.types';

export const MasterpassErrorCodes = {
  AccountNotLinked: 'ACCOUNT_NOT_LINKED_TO_MERCHANT',
  OtpSentBefore: 'ERROR_CALLED_OTP_SERVICE_ONE_MORE_TIME_BEFORE_TIMEOUT_EXPIRED',
  CannotCallOtpServiceAgain: 'ERR_YOU_CAN_NOT_CALL_OTP_SERVICE_ONE_MORE_TIME',
  UserNotFound: 'USER_NOT_FOUND',
  Eunspecified: 'EUNSPECIFIED',
  AccountNotFound: 'ACCOUNT_NOT_FOUND',
} as const;

export const faultOf = (error: unknown): MasterpassError =>
  typeof error === 'object' && error !== null ? error : {};

/** The card network has said no. Without a code of its own its answer got lost: it may have done what it was asked. */
export function isNetworkRefusal(error: unknown): boolean {
  const { code } = faultOf(error);
  return code !== undefined && code !== MasterpassErrorCodes.Eunspecified;
}
