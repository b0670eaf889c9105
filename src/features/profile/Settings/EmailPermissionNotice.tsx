import type { UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { ToastBase } from '#/ui/Toast/ToastBase';

interface EmailPermissionNoticeProps {
  profile?: UserProfile;
  /** Until the message may be sent again: "04:59". */
  timeLeft?: string;
  onPress: () => void;
}

/** Says what has to happen before the user can agree to e-mails, and helps with it. */
export function EmailPermissionNotice({ profile, timeLeft, onPress }: EmailPermissionNoticeProps) {
  const t = useTranslate();
  const hasEmail = Boolean(profile?.email);
  return (
    <>
      {mustHurry(profile) && (
        <ToastBase
          type="error"
          icon="info_circle"
          text={
            hasEmail
              ? t('settings.opportunities.email.toast.48hoursVerify')
              : t('settings.opportunities.email.toast.verify')
          }
        />
      )}
      <Button
        variant="outlined"
        size="small"
        color="primary"
        text={
          hasEmail
            ? `${t('settings.opportunities.email.button.sendAgain')} ${timeLeft ?? ''}`
            : t('settings.opportunities.email.button.goToUserInfo')
        }
        disabled={timeLeft !== undefined}
        onPress={onPress}
      />
    </>
  );
}

const TWO_DAYS = 172800000;

/** The link in the message works for two days. */
function mustHurry({ email, emailUpdatedDate }: UserProfile = {}): boolean {
  if (email === '' || !emailUpdatedDate) return true;
  return Date.now() - new Date(emailUpdatedDate).getTime() <= TWO_DAYS;
}
