import { useRef, useState } from 'react';

import {
  useDeleteAccountFeedbackMutation,
  useDeleteAccountMutation,
} from '#/features/auth/data/accountDeletion';
import { lacksWallet, useProfileQuery } from '#/features/auth/data/profile';
import { useWalletDeleteMyAccountMutation } from '#/features/wallet/data/walletList';
import { walletFailure } from '#/features/wallet/data/walletCall';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { FeedbackType } from '#/services/enums/userEnums';
import { hasNoAnswer, isUnauthorised, settle } from '#/services/http/answer';
import { useAuthContext } from '#/services/session/auth.context';
import { FormPage } from '#/ui/Form/FormPage';
import { Input } from '#/ui/Input/Input';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, Title } from '#/ui/Text/Text';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { accountDeletedEvent } from '../events';

const LONGEST = 250;

/** Asks why, and deletes the account: the wallet first, since a closed wallet is never opened again. */
export function DeleteAccountFeedbackScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'DeleteAccountFeedback'>();
  const merchant = useGetMerchant();
  const { deleteUser } = useAuthContext();
  const [feedbackText, setFeedbackText] = useState('');
  const report = () => accountDeletedEvent(merchant);
  const deleteEverything = useDeletion(report);

  const [press, isRunning] = useOneAtATime(async () => {
    if (!(await behindVeil((isStillHere) => deleteEverything(feedbackText, isStillHere)))) return;
    void deleteUser();
    report();
  });

  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('deleteAccount.button.cancel'),
        disabled: isRunning,
        onPress: () => navigation.pop(2),
        second: {
          text: t('deleteAccount.button.deleteMyAccount'),
          disabled: isRunning,
          onPress: press,
          isFinal: true,
        },
      }}
    >
      <Title>{t('deleteAccountFeedback.content.title')}</Title>
      <Body>{t('deleteAccountFeedback.content.description')}</Body>
      <Input
        label={t('deleteAccountFeedback.textarea')}
        multiline
        maxLength={LONGEST}
        value={feedbackText}
        onChangeText={setFeedbackText}
      />
    </FormPage>
  );
}

/**
 * Its steps, each of which cannot be taken twice: after a failure the next press goes on from there. Who leaves the
 * page takes no further one.
 */
function useDeletion(report: () => void) {
  const { isLoggedIn = false, doubtAccount } = useAuthContext();
  const { data: profile, refetch: askForProfile } = useProfileQuery(isLoggedIn);
  const closeWallet = useWalletDeleteMyAccountMutation();
  const sendFeedback = useDeleteAccountFeedbackMutation();
  const deleteAccount = useDeleteAccountMutation();
  const done = useRef({ wallet: false, feedback: false, maybeAccount: false });

  /** Says whether the wallet is closed, and if it isn't, why. */
  const removeWallet = async (): Promise<boolean> => {
    try {
      // Without an answer, the profile tells.
      const isClosed = async () => lacksWallet((await askForProfile()).data);
      await settle<unknown>(() => closeWallet.mutateAsync({}), isClosed);
      return true;
    } catch (error) {
      // The wallet gives its reasons as sentences.
      const text = walletFailure(error).data?.message;
      if (text) Toast.show({ text });
      else showBackEndToast(error);
      return false;
    }
  };

  /** Without an answer the account may be gone. Then another request finds nobody any more. */
  const removeAccount = (isStillHere: () => boolean) => {
    const ask = (): Promise<unknown> =>
      deleteAccount.mutateAsync().catch((error) => {
        if (done.current.maybeAccount && isUnauthorised(error)) return true;
        if (hasNoAnswer(error)) {
          done.current.maybeAccount = true;
          doubtAccount(report);
        }
        throw error;
      });
    return settle(ask, async () => (isStillHere() ? ask() : undefined));
  };

  /** Says whether the account is gone. */
  return async (feedbackText: string, isStillHere: () => boolean): Promise<boolean> => {
    // Who could not be asked about may have a wallet with money in it.
    const { data: owner, error } = profile ? { data: profile } : await askForProfile();
    if (!owner) {
      showBackEndToast(error);
      return false;
    }
    if (!isStillHere()) return false;
    if (owner.isWallet && !done.current.wallet) {
      done.current.wallet = await removeWallet();
      if (!done.current.wallet || !isStillHere()) return false;
    }
    try {
      if (!done.current.feedback) {
        await sendFeedback.mutateAsync({ feedbackText, feedbackType: FeedbackType.DeleteAccount });
        done.current.feedback = true;
        if (!isStillHere()) return false;
      }
      await removeAccount(isStillHere);
      return true;
    } catch (error) {
      showBackEndToast(error);
      return false;
    }
  };
}
