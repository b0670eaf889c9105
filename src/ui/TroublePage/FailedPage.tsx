import { useTranslate } from '#/i18n/translate';

import { TroublePage } from './TroublePage';

interface FailedPageProps {
  onRetry: () => void;
  /** Leaves the picture out. */
  isSmall?: boolean;
}

/** Stands in the place of what could not be loaded or drawn. */
export function FailedPage({ onRetry, isSmall }: FailedPageProps) {
  const t = useTranslate();
  return (
    <TroublePage
      image={isSmall ? undefined : 'error'}
      header={t('initial.error.header')}
      description={t('initial.error.description')}
      onPress={onRetry}
    />
  );
}
