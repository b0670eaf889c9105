import { useTranslate } from '#/i18n/translate';

import { behindVeil } from '../Loading/veil';
import { TroublePage } from './TroublePage';

interface FailedPageProps {
  /** People see that it runs, until what it returns has come. */
  onRetry: () => unknown;
  /** Leaves the picture out. */
  isSmall?: boolean;
}

/**
 * Stands in the place of what could not be loaded or drawn. What is missing for want of a connection is asked for again by
 * itself once there is one.
 */
export function FailedPage({ onRetry, isSmall }: FailedPageProps) {
  const t = useTranslate();
  return (
    <TroublePage
      image={isSmall ? undefined : 'error'}
      header={t('initial.error.header')}
      description={t('initial.error.description')}
      onPress={() => void behindVeil(async () => onRetry())}
    />
  );
}
