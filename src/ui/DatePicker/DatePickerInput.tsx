import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { dateToTimestamp } from '#/services/format/date';
import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { Icon } from '../Icon/Icon';
import { Input, type InputHandle, type InputProps } from '../Input/Input';
import type { ColorName } from '../theme/colors';

import { DatePickerContent } from './DatePickerContent';

interface DatePickerInputProps extends Omit<InputProps, 'ref' | 'onPressInputField'> {
  /** Marked when the picker opens, in milliseconds. Without it the field's own "05/03/2027" is. */
  initialDate?: number;
  /** Receives the moment at which the chosen day begins, and the day as the field shows it. */
  onSelected: (date: number, text: string) => void;
  /** The picker's heading. */
  title?: string;
  selectedColor?: ColorName;
  maxYear?: number;
}

/** A field whose day is picked in the bottom sheet. */
export function DatePickerInput({
  initialDate,
  onSelected,
  title = '',
  selectedColor,
  maxYear,
  ...fieldProps
}: DatePickerInputProps) {
  const field = useRef<InputHandle>(null);

  const close = () => {
    CustomBottomSheet.hide();
    field.current?.onBlur();
  };

  const select = (date: number, text: string) => {
    field.current?.onChangeText(text);
    onSelected(date, text);
    close();
  };

  const open = () => {
    field.current?.onFocus();
    Keyboard.dismiss();
    CustomBottomSheet.show({
      snapPoints: [445],
      activityIndicatorColor: selectedColor,
      onClose: close,
      children: (
        <DatePickerContent
          title={title}
          initialValue={initialDate ?? dateIn(fieldProps.value)}
          maxYear={maxYear}
          selectedColor={selectedColor}
          onSelectedDate={select}
        />
      ),
    });
  };

  return (
    <Input
      editable={false}
      inputType="datepicker"
      rightIcon={() => <Icon source="calendar" />}
      {...fieldProps}
      ref={field}
      onPressInputField={open}
    />
  );
}

/** The day in a text like "05/03/2027". */
function dateIn(text = ''): number | undefined {
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  if (!day) return undefined;
  return dateToTimestamp({ day: Number(day), month: Number(month), year: Number(year) });
}
