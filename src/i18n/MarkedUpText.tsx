import { cloneElement, type ReactElement } from 'react';

import { type LookupKey, type TextValues, translate } from './translate';

interface MarkedUpTextProps<Key extends string> {
  textKey: LookupKey<Key>;
  values?: TextValues;
  /** The text element that draws what stands between `<bold>` and `</bold>`. */
  components: { bold: ReactElement };
}

/** Draws a text with bold parts. It belongs inside a text element, which gives the other parts their look. */
export const MarkedUpText = <Key extends string>({
  textKey,
  values,
  components,
}: MarkedUpTextProps<Key>) =>
  translate(textKey, values)
    .split(/<bold>(.*?)<\/bold>/s)
    // Every second piece stood between the marks.
    .map((piece, index) =>
      index % 2 ? cloneElement(components.bold, { key: index }, piece) : piece,
    );
