/*
 * Draws two tabs side by side and colours them so that the label over the thumb stands out from
 * it. One boolean decides both: false selects the left half, true the right, and each item
 * receives it already turned into its own selected state. Nothing is remembered here; presses go
 * straight to the two callbacks.
 */
import { View } from 'react-native';

import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { CustomText } from '../Text/Text';
import type { ColorName } from '../theme/colors';
import { merchantColor, type ThemeColor, useTheme } from '../theme/ThemeProvider';
import { Touchable } from '../Touchable/Touchable';
import type { ToggleSwitchStyles } from './styles';
import type { ToggleSwitchProps } from './toggleSwitchKinds';

interface SegmentControlProps extends ToggleSwitchProps {
  leftOnPress: () => void;
  rightOnPress: () => void;
  checked: boolean;
  styles: ToggleSwitchStyles;
}

/** The two labelled halves that lie over the thumb. */
export function SegmentControl({
  leftIcon,
  leftOnPress,
  leftText,
  rightIcon,
  rightOnPress,
  rightText,
  checked,
  styles,
  opposite = false,
}: SegmentControlProps) {
  const { themeColor } = useTheme();
  // The selected half is white upon the thumb, and this colour goes to the other one. With
  // `opposite`, a theme of merchantColor[1] gives merchantColor[0] there.
  const sideColor = opposite ? otherChannelColor(themeColor) : themeColor;
  return (
    <View style={styles.halves} accessibilityRole="tablist">
      <CustomSegmentControlItem
        iconName={leftIcon}
        text={leftText}
        onPress={leftOnPress}
        checked={!checked}
        color={checked ? sideColor : 'BW-white'}
        styles={styles}
      />
      <CustomSegmentControlItem
        iconName={rightIcon}
        text={rightText}
        onPress={rightOnPress}
        checked={checked}
        color={checked ? 'BW-white' : sideColor}
        styles={styles}
      />
    </View>
  );
}

/**
 * A colour that is neither of the two also yields merchantColor[1].
 */
const otherChannelColor = (color: ThemeColor) =>
  color === merchantColor[1] ? merchantColor[0] : merchantColor[1];

interface CustomSegmentControlItemProps {
  /** An empty name shows no icon. */
  iconName?: IconName | '';
  text?: string;
  styles: ToggleSwitchStyles;
  color: ColorName;
  onPress: () => void;
  checked: boolean;
}

/**
 * The defaults stand in for undefined alone: a missing iconName draws 'home', while an empty one
 * is kept and draws nothing.
 */
const CustomSegmentControlItem = ({
  iconName = 'home',
  text = 'Kormila',
  styles,
  color,
  onPress,
  checked,
}: CustomSegmentControlItemProps) => (
  <Touchable
    onPress={onPress}
    style={styles.half}
    hitSlop={{ top: 4, bottom: 4 }}
    accessibilityRole="tab"
    aria-selected={checked}
  >
    {iconName !== '' && <Icon source={iconName} color={color} size={20} />}
    <CustomText
      typography="Caption1"
      weight={checked ? 'bold' : 'medium'}
      color={color}
      numberOfLines={2}
      style={styles.halfLabel}
    >
      {text}
    </CustomText>
  </Touchable>
);
