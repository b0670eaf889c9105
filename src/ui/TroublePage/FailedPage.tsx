import { useTranslate } from '#/i18n/translate';

import { TroublePage } from './TroublePage';

/** Stands in the place of what could not be loaded or drawn. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();
  return (
    <TroublePage
      image="error"
      header={t('initial.error.header')}
      description={t('initial.error.description')}
      onPress={onRetry}
    />
  );
}
