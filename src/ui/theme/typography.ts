import type { TextStyle } from 'react-native';

import './fontFaces';

/** The type scale. The "I" and "T" steps have their base's size with a taller line. */
export const styles = {
  LargeTitle1: { fontSize: 32, lineHeight: 38 },
  LargeTitle2: { fontSize: 28, lineHeight: 34 },
  Title1: { fontSize: 24, lineHeight: 28 },
  Title2: { fontSize: 20, lineHeight: 24 },
  Headline1: { fontSize: 18, lineHeight: 22 },
  Headline2: { fontSize: 16, lineHeight: 20 },
  Headline2I: { fontSize: 16, lineHeight: 24 },
  Subtitle1: { fontSize: 14, lineHeight: 18 },
  Subtitle1T: { fontSize: 14, lineHeight: 24 },
  Caption1: { fontSize: 12, lineHeight: 16 },
  Caption2: { fontSize: 11, lineHeight: 16 },
} as const satisfies Record<string, TextStyle>;

export type TypographyName = keyof typeof styles;

export const TypographyWeightEnum = { regular: '400', medium: '500', bold: '700' } as const;

export type TypographyWeight = keyof typeof TypographyWeightEnum;

export const FontNamesEnum = {
  regular: 'PlusJakartaSans-Regular',
  medium: 'PlusJakartaSans-Medium',
  bold: 'PlusJakartaSans-Bold',
} as const satisfies Record<TypographyWeight, string>;

export const TypographyDecorationEnum = {
  none: 'none',
  underline: 'underline',
  strikethrough: 'line-through',
} as const;

export type TypographyDecoration = keyof typeof TypographyDecorationEnum;
