import type { ColorName } from '../theme/colors';

export const ButtonVariantEnum = {
  contained: 'contained',
  outlined: 'outlined',
  text: 'text',
} as const;
export type ButtonVariant = keyof typeof ButtonVariantEnum;

/** The heights of the button's sizes. */
export enum ButtonSizeEnum {
  small = 32,
  medium = 38,
  large = 44,
}
export type ButtonSize = keyof typeof ButtonSizeEnum;

export const ButtonColorEnum = {
  primary: 'brand-red',
  primary_dark: 'brand-red-dark10',
  secondary: 'brand-blue',
  secondary_dark: 'brand-blue-dark10',
  tertiary: 'red-firetruck-dark',
  white: 'BW-white',
} as const satisfies Record<string, ColorName>;
export type ButtonColor = keyof typeof ButtonColorEnum;

/** Buttons also take any colour of the palette by its own name. */
export const buttonColorName = (color: ButtonColor | ColorName): ColorName =>
  isButtonColor(color) ? ButtonColorEnum[color] : color;

const isButtonColor = (color: ButtonColor | ColorName): color is ButtonColor =>
  color in ButtonColorEnum;
