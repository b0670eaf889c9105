import type { UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';

export function NewBadge() {
  const t = useTranslate();
  return <Badge variant="success" label={t('profile.menu.badge')} />;
}

/** What there is to do about the user's e-mail address. */
export function EmailBadge({ profile }: { profile?: UserProfile }) {
  const t = useTranslate();
  if (profile?.isEmailVerified !== false) return null;
  if (!profile.isDuplicatedEmail && !profile.email) return null;

  const label = profile.isDuplicatedEmail
    ? t('profile.menu.emailDuplicatedText')
    : t('profile.menu.emailNotVerified');
  return <Badge variant="warning" label={label} />;
}
