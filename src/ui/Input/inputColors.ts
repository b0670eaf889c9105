import { type ColorName, colors } from '../theme/colors';

/** What fills a field: typing, or a picker that opens when the field is pressed. */
export const InputTypeEnum = {
  input: 'input',
  dropdown: 'dropdown',
  datepicker: 'datepicker',
} as const;
export type InputType = keyof typeof InputTypeEnum;

interface InputColors {
  textColor: string;
  borderColor: string;
  labelColor: string;
  helpTextColor: ColorName;
}

/** The first state that applies wins: a read-only typed field is grey even when its text is wrong. */
export function getColorsByVariant(
  isFocused: boolean,
  isError: boolean,
  editable: boolean,
  inputType: InputType,
): InputColors {
  if (!editable && inputType === 'input') return look('BW-smoke', 'BW-disable', 'BW-smoke');
  if (isError) return look('BW-jet', 'red-chilipepper', 'red-chilipepper');
  if (isFocused) return look('BW-jet', 'blue-ocean', 'blue-ocean');
  return look('BW-stone', 'BW-disable', 'BW-stone');
}

const look = (text: ColorName, border: ColorName, label: ColorName): InputColors => ({
  textColor: colors[text],
  borderColor: colors[border],
  labelColor: colors[label],
  helpTextColor: label,
});
