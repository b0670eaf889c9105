import { colors } from './colors';

/** The thin line around cards, and around rows that stand by themselves. */
export const frame = {
  borderWidth: 1,
  borderRadius: 12,
  borderColor: colors['BW-lilia'],
} as const;
