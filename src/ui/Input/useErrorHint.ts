import { useEffect } from 'react';

import { useTranslate } from '#/i18n/translate';

import { sayAloud } from '../Text/sayAloud';

/**
 * What is wrong with a field, for people who see neither its frame nor the line under it: it is said as soon as it shows,
 * and again with the field. An empty text means that the field is empty and may not be.
 */
export function useErrorHint(label: string, error: string | undefined): string | undefined {
  const t = useTranslate();
  const hint = error === '' ? t('bankCard.validation.required') : error;

  useEffect(() => {
    if (hint) sayAloud(`${label}, ${hint}`, error !== '');
  }, [label, hint, error]);

  return hint;
}
