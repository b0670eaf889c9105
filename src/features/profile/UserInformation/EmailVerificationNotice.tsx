import type { UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { ToastBase } from '#/ui/Toast/ToastBase';

interface EmailVerificationNoticeProps {
  profile: UserProfile;
  isSentRecently: boolean;
  /** Until the message may be sent again: "04:59". */
  timeLeft?: string;
  disabled: boolean;
  onSend: () => void;
}

/** What there is to do about an address that nobody has confirmed. */
export function EmailVerificationNotice({
  profile: { email, isEmailVerified, isDuplicatedEmail },
  isSentRecently,
  timeLeft,
  disabled,
  onSend,
}: EmailVerificationNoticeProps) {
  const t = useTranslate();
  if (isEmailVerified) return null;

  const action = isSentRecently
    ? t('userInformation.button.sendAgain')
    : t('userInformation.button.verifyEmail');
  return (
    <>
      {isDuplicatedEmail && (
        <ToastBase type="info" icon="exclamation" text={t('userInformation.emailDuplicatedText')} />
      )}
      {!!email && !isDuplicatedEmail && isSentRecently && (
        <ToastBase type="info" icon="info_circle" text={t('userInformation.emailVerifyText')} />
      )}
      {!!email && (
        <Button
          variant="outlined"
          size="small"
          color="primary"
          text={timeLeft ? `${action} ${timeLeft}` : action}
          disabled={disabled || timeLeft !== undefined}
          onPress={onSend}
        />
      )}
    </>
  );
}
