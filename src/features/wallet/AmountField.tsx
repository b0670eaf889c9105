import { Input, type InputProps } from '#/ui/Input/Input';

import { amountText } from './rules/amount';

interface AmountFieldProps extends Pick<
  InputProps,
  'label' | 'placeholder' | 'isRequired' | 'clean' | 'maxLength' | 'hideClearIcon' | 'rightIcon'
> {
  value: string;
  error?: string;
  onChange: (amount: string) => void;
}

/** Takes whole lira, and says at once what is wrong with them. */
export const AmountField = ({ value, error, onChange, ...rest }: AmountFieldProps) => (
  <Input
    hideClearIcon
    maxLength={6}
    {...rest}
    keyboardType="number-pad"
    returnKeyType="done"
    showMaxLength={false}
    value={amountText(value)}
    onChangeText={onChange}
    isError={error !== undefined}
    helpText={error}
  />
);
