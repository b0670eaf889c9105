import { useEffect, useEffectEvent } from 'react';

import { useTranslate } from '#/i18n/translate';
import { onConnectionBack } from '#/platform/connection';

import { behindVeil } from '../Loading/veil';
import { TroublePage } from './TroublePage';

interface FailedPageProps {
  /** People see that it runs, until what it returns has come. */
  onRetry: () => unknown;
  /** Leaves the picture out. */
  isSmall?: boolean;
  /** The app's own fault: another try begins much anew, so it is for people to press. */
  isFault?: boolean;
}

/** Stands in the place of what could not be loaded or drawn. */
export function FailedPage({ onRetry, isSmall, isFault = false }: FailedPageProps) {
  const t = useTranslate();
  const retryUnseen = useEffectEvent(onRetry);
  // The connection may be all that was missing.
  useEffect(() => (isFault ? undefined : onConnectionBack(() => void retryUnseen())), [isFault]);
  return (
    <TroublePage
      image={isSmall ? undefined : 'error'}
      header={t('initial.error.header')}
      description={t('initial.error.description')}
      onPress={() => void behindVeil(async () => onRetry())}
    />
  );
}
