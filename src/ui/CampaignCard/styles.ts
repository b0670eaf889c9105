import { StyleSheet } from 'react-native';

import { type ColorName, colors } from '../theme/colors';

export type CampaignCardColors = 'primary' | 'secondary' | 'tertiary' | 'info';

export const CampaignCardBackgroundColorenum = {
  primary: 'green-seafoam-light',
  secondary: 'red-firetruck',
  tertiary: 'blue-sonic',
  info: 'orange-valencia-light',
} as const satisfies Record<CampaignCardColors, ColorName>;

export const CampaignCardBorderColorenum = {
  primary: 'green-seafoam',
  secondary: 'red-firetruck',
  tertiary: 'blue-sonic-dark',
  info: 'orange-valencia-light',
} as const satisfies Record<CampaignCardColors, ColorName>;

export const CampaignCardColorenum = {
  primary: 'green-seafoam-type',
  secondary: 'brand-red',
  tertiary: 'blue-sonic-type',
  info: 'orange-valencia-type',
} as const satisfies Record<CampaignCardColors, ColorName>;

const frame = (name: CampaignCardColors) => ({
  flexDirection: 'row' as const,
  alignItems: 'center' as const,
  gap: 8,
  paddingHorizontal: 16,
  paddingVertical: 10,
  borderRadius: 12,
  backgroundColor: colors[CampaignCardBackgroundColorenum[name]],
  borderColor: colors[CampaignCardBorderColorenum[name]],
});

export const styles = StyleSheet.create({
  primary: { ...frame('primary'), borderWidth: 1 },
  secondary: { ...frame('secondary'), borderWidth: 1 },
  tertiary: { ...frame('tertiary'), borderWidth: 1 },
  info: frame('info'),
  text: { flexShrink: 1 },
});
