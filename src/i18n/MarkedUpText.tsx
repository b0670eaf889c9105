import type { ReactElement } from 'react';
import { Trans } from 'react-i18next';

import './localisationSetup';
import type { LookupKey, TextValues } from './translate';

interface MarkedUpTextProps<Key extends string> {
  textKey: LookupKey<Key>;
  values?: TextValues;
  /** The text element that draws what stands between `<bold>` and `</bold>`. */
  components: { bold: ReactElement };
}

/** Draws a text with bold parts. It belongs inside a text element, which gives the other parts their look. */
export function MarkedUpText<Key extends string>({
  textKey,
  values,
  components,
}: MarkedUpTextProps<Key>) {
  return <Trans i18nKey={textKey} values={values} components={components} />;
}
