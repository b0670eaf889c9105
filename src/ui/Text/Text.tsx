import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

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
import { unlessStray } from '../Touchable/strayTaps';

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
      onPress={onPress && !disabled ? unlessStray(onPress) : undefined}
      {...(onPress && textInBrowser(role))}
      {...rest}
      style={[
        typography && sizes[typography],
        weights[weight],
        decorations[decoration],
        alignments[textAlign],
        color && inColor[color],
        style,
      ]}
    />
  );
}

/** What a page is about. */
export const Title = (text: CustomTextProps) => (
  <CustomText typography="Headline1" weight="bold" color="BW-jet" {...text} />
);

/** Stands above one part of a page. */
export const Heading = (text: CustomTextProps) => (
  <CustomText typography="Headline2" weight="bold" color="BW-jet" {...text} />
);

/** The name of one thing among others. */
export const Label = (text: CustomTextProps) => (
  <CustomText typography="Subtitle1" weight="bold" color="BW-jet" {...text} />
);

/** What there is to say of it. */
export const Body = (text: CustomTextProps) => (
  <CustomText typography="Subtitle1" color="BW-stone" {...text} />
);

/** The same in small print. */
export const Caption = (text: CustomTextProps) => (
  <CustomText typography="Caption1" color="BW-stone" {...text} />
);

/** One style for each name. Long lists hold thousands of texts, and styles made for each would slow them down. */
const table = <Name extends string>(names: Name[], styleOf: (name: Name) => TextStyle) =>
  StyleSheet.create(
    Object.fromEntries(names.map((name) => [name, styleOf(name)])) as Record<Name, TextStyle>,
  );
const keysOf = <Name extends string>(record: Record<Name, unknown>) =>
  Object.keys(record) as Name[];

const sizes = StyleSheet.create(styles);
const weights = table(keysOf(FontNamesEnum), (weight) => ({
  fontFamily: FontNamesEnum[weight],
  fontWeight: TypographyWeightEnum[weight],
}));
const decorations = table(keysOf(TypographyDecorationEnum), (name) => ({
  textDecorationLine: TypographyDecorationEnum[name],
}));
const alignments = table(['auto', 'left', 'right', 'center', 'justify'], (textAlign) => ({
  textAlign,
}));
const inColor = table(keysOf(colors), (name) => ({ color: colors[name] }));
