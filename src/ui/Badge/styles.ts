/*
 * Holds the badge's variants and their looks. `Badge` lays `badge` under the variant's style, and
 * adds `onCorner` only when it gets a position.
 */
import { StyleSheet } from 'react-native';

import { colors } from '../theme/colors';

/**
 * Each key needs a style of the same name below, because `Badge` looks it up as `styles[variant]`.
 */
export const BadgeVariantEnum = {
  primary: 'primary',
  secondary: 'secondary',
  success: 'success',
  dark: 'dark',
  warning: 'warning',
  notification: 'notification',
} as const;
export type BadgeVariant = keyof typeof BadgeVariantEnum;

/**
 * Shared by the variants with a fixed ground; the notification has its own, tighter measures.
 */
const box = { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 4 };

/**
 * The notification has no ground here because `Badge` fills in the theme's colour.
 */
export const styles = StyleSheet.create({
  onCorner: { position: 'absolute' },
  badge: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    // Presses go to what it marks.
    pointerEvents: 'none',
  },
  primary: { ...box, backgroundColor: colors['red-chilipepper'] },
  secondary: { ...box, backgroundColor: colors['brand-blue'] },
  success: { ...box, backgroundColor: colors['green-5star'] },
  dark: { ...box, backgroundColor: colors['BW-coalgray80'] },
  warning: { ...box, backgroundColor: colors['orange-2onestar'] },
  notification: {
    minWidth: 18,
    justifyContent: 'center',
    borderRadius: 9,
    paddingHorizontal: 4,
    // Sets it off from an icon beneath, also on a bar of its own colour.
    borderWidth: 1,
    borderColor: colors['BW-white'],
  },
});
