import { StyleSheet } from 'react-native';

import { type ColorName, colors } from '../theme/colors';
import type { TypographyName, TypographyWeight } from '../theme/typography';

export type ChipsVariant =
  'default' | 'defaultActive' | 'defaultLine' | 'defaultLine24' | 'defaultSecondaryActive';

export const colorByVariant: Record<ChipsVariant, ColorName> = {
  default: 'BW-smoke',
  defaultActive: 'brand-red',
  defaultLine: 'BW-white',
  defaultLine24: 'brand-red',
  defaultSecondaryActive: 'brand-blue',
};

export const typographyByVariant: Record<ChipsVariant, TypographyName> = {
  default: 'Subtitle1',
  defaultActive: 'Subtitle1',
  defaultLine: 'Subtitle1',
  defaultLine24: 'Caption1',
  defaultSecondaryActive: 'Subtitle1',
};

export const weightByVariant: Record<ChipsVariant, TypographyWeight> = {
  default: 'regular',
  defaultActive: 'medium',
  defaultLine: 'medium',
  defaultLine24: 'medium',
  defaultSecondaryActive: 'medium',
};

const frame = (border: ColorName, background: ColorName, paddingVertical: number) => ({
  flexDirection: 'row' as const,
  alignItems: 'center' as const,
  maxWidth: '100%' as const,
  gap: 8,
  paddingHorizontal: 12,
  paddingVertical,
  borderWidth: 1,
  borderRadius: 32,
  borderColor: colors[border],
  backgroundColor: colors[background],
});

export const styles = StyleSheet.create({
  default: frame('BW-smoke', 'BW-white', 3),
  defaultActive: frame('brand-red', 'BW-white', 3),
  defaultLine: frame('brand-red', 'brand-red', 3),
  defaultLine24: frame('red-firetruck-dark', 'red-firetruck-dark', 0),
  defaultSecondaryActive: frame('brand-blue', 'brand-blue', 0),
  label: { flexShrink: 1 },
});
