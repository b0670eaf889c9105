import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { Touchable } from '../Touchable/Touchable';
import {
  type ButtonColor,
  buttonColorName,
  type ButtonSize,
  ButtonSizeEnum,
  type ButtonVariant,
} from './buttonLooks';

export interface ButtonProps {
  variant?: ButtonVariant;
  size?: ButtonSize;
  disabled?: boolean;
  text?: string;
  onPress?: () => void;
  /** What it does can't be taken back: it pays, sends or deletes. */
  isFinal?: boolean;
  /** Stands left of the label. */
  icon?: IconName;
  /** Without it the button has the colour of the current channel. */
  color?: ButtonColor | ColorName;
  textColor?: ColorName;
  iconColor?: ColorName;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The app's one push button. */
export function Button({
  variant = 'contained',
  size = 'medium',
  disabled = false,
  text = 'Button',
  onPress,
  isFinal,
  icon,
  color,
  textColor,
  iconColor,
  contentStyle,
  style,
}: ButtonProps) {
  const { themeColor } = useTheme();
  const buttonColor = disabled ? 'BW-disable' : color ? buttonColorName(color) : themeColor;
  const contentColor = variant === 'contained' ? 'BW-white' : buttonColor;

  return (
    <Touchable
      disabled={disabled}
      onPress={() => onPress?.()}
      isFinal={isFinal}
      accessibilityRole="button"
      accessibilityLabel={text}
      style={[
        styles.button,
        { minHeight: ButtonSizeEnum[size] },
        variant === 'contained' && { backgroundColor: colors[buttonColor] },
        variant === 'outlined' && { borderWidth: 1, borderColor: colors[buttonColor] },
        style,
      ]}
    >
      <View style={[styles.content, contentStyle]}>
        {icon && <Icon source={icon} color={iconColor ?? contentColor} />}
        <CustomText
          typography={size === 'small' ? 'Subtitle1' : 'Headline2'}
          weight="bold"
          color={textColor ?? contentColor}
          textAlign="center"
          style={styles.label}
        >
          {text}
        </CustomText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    // A label that needs a second line makes the button higher.
    paddingVertical: 3,
  },
  content: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 24,
  },
  label: { flexShrink: 1 },
});
