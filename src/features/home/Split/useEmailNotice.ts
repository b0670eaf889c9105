import { useProfile } from '#/features/auth/data/profile';
import { translate } from '#/i18n/translate';
import { getDaysInMilliSeconds } from '#/services/format/date';
import { getBooleanItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useWhen } from '#/ui/Screen/useOnChange';
import { Toast } from '#/ui/Toast/Toast';

const DAYS_TO_CONFIRM = 2;

/** Tells people, once, that the time to confirm their new e-mail address is over. */
export function useEmailNotice(): void {
  const profile = useProfile();

  useWhen(profile?.isEmailVerified === false, () => {
    const changedAt = Date.parse(profile?.emailUpdatedDate ?? '');
    const isTimeOver = Date.now() - changedAt >= getDaysInMilliSeconds(DAYS_TO_CONFIRM);
    if (!isTimeOver || !getBooleanItemFromStorage(StorageKeyEnum.sentEmailVerification)) return;
    setItemToStorage(StorageKeyEnum.sentEmailVerification, false);
    Toast.show({ text: translate('split.emailVerifyText', { email: profile?.email ?? '' }) });
  });
}
