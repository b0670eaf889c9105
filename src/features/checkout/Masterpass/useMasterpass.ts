import { masterpassManager } from '#/platform/masterpass';
import { useAuthContext } from '#/services/session/auth.context';

import { deleteCard, getCards } from './cards';
import { linkMasterpass, resendMasterpassOtp } from './linking';
import { useGetMasterpassToken } from './masterpassToken';
import { payWithSavedMPCard, start3DValidation, verifyMasterpass } from './paying';

/** They read who uses the app when they run, so they stay the same from one drawing to the next. */
const operations = {
  getCards,
  deleteCard,
  linkMasterpass,
  verifyMasterpass,
  resendMasterpassOtp,
  payWithSavedMPCard,
  start3DValidation,
};

/** The card network's wallet. */
export function useMasterpass() {
  const { isLoggedIn } = useAuthContext();
  const isInstalled = masterpassManager() !== undefined;
  const token = useGetMasterpassToken(isInstalled && isLoggedIn === true);
  return {
    /** The network doesn't let the user in: its cards are not to be had. An answer without a token counts, too. */
    isError: !isInstalled || token.isError || (token.isSuccess && !token.data),
    masterpassToken: token.data || undefined,
    ...operations,
  };
}
