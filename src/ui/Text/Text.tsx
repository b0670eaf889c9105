import type { Ref } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';

import { type ColorName, colors } from '../theme/colors';
import {
  FontNamesEnum,
  styles,
  type TypographyDecoration,
  TypographyDecorationEnum,
  type TypographyName,
  type TypographyWeight,
  TypographyWeightEnum,
} from '../theme/typography';
import { textInBrowser } from '../Touchable/browserPresses';

export interface CustomTextProps extends TextProps {
  ref?: Ref<Text>;
  typography?: TypographyName;
  weight?: TypographyWeight;
  color?: ColorName;
  decoration?: TypographyDecoration;
  textAlign?: TextStyle['textAlign'];
}

/** The app's one text element. Its size follows the type scale, not the phone's font-size setting. */
export function CustomText({
  typography,
  weight = 'regular',
  color,
  decoration = 'none',
  textAlign = 'left',
  style,
  accessibilityRole,
  onPress,
  disabled,
  ...rest
}: CustomTextProps) {
  const role = accessibilityRole ?? (onPress && 'button');
  return (
    <Text
      allowFontScaling={false}
      suppressHighlighting
      accessibilityRole={role}
      aria-disabled={disabled}
      onPress={disabled ? undefined : onPress}
      {...(onPress && textInBrowser(role))}
      {...rest}
      style={[
        typography && styles[typography],
        {
          fontFamily: FontNamesEnum[weight],
          fontWeight: TypographyWeightEnum[weight],
          textDecorationLine: TypographyDecorationEnum[decoration],
          textAlign,
        },
        color && { color: colors[color] },
        style,
      ]}
    />
  );
}
