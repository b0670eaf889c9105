/*
 * Draws a label, an icon or both on a coloured ground. The look is layered from the shared style,
 * the variant's, the place on a corner and the caller's own, where a later one wins. The theme's
 * colour is looked up at render time and used only by the notification variant, since the fixed
 * styles can't know it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import type { TypographyName, TypographyWeight } from '../theme/typography';
import { type BadgeVariant, styles } from './styles';

interface BadgeProps {
  /**
   * Also what a screen reader says. Only undefined brings the translated text instead, so a count
   * of 0 is read out as "0".
   */
  label?: string | number;
  icon?: IconName;
  variant?: BadgeVariant;
  /** Where it lies over what it marks. Without it, it stands beside the rest. */
  position?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
  /**
   * This and the two below shape the label only; the icon stays white and 16 wide.
   */
  typography?: TypographyName;
  weight?: TypographyWeight;
  textColor?: ColorName;
  /**
   * Comes last, so it can override the variant and the position.
   */
  style?: StyleProp<ViewStyle>;
}

/** A small mark over a picture or an icon: a count, a discount, a note. */
export function Badge({
  label,
  icon,
  variant = 'primary',
  position,
  typography = 'Caption1',
  weight = 'bold',
  textColor = 'BW-white',
  style,
}: BadgeProps) {
  const { themeColor } = useTheme();
  const translate = useTranslate();
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={
        label === undefined ? translate('blindLook.CampaignBadgeText') : `${label}`
      }
      testID="badge"
      style={[
        styles.badge,
        styles[variant],
        variant === 'notification' && { backgroundColor: colors[themeColor] },
        position && styles.onCorner,
        position,
        style,
      ]}
    >
      {icon && <Icon source={icon} color="BW-white" size={16} />}
      <CustomText typography={typography} weight={weight} color={textColor} numberOfLines={2}>
        {label}
      </CustomText>
    </View>
  );
}
