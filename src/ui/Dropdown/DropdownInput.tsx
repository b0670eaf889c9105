import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { BaseText, type BaseTextHandle, type BaseTextProps } from '../Input/BaseText';
import type { ColorName } from '../theme/colors';
import { type PickerItem, WheelPicker } from '../WheelPicker/WheelPicker';

interface DropdownInputProps<Value> extends Omit<BaseTextProps, 'ref' | 'onPressInputField'> {
  data?: PickerItem<Value>[];
  /** A caller that looked its entry up and found none may pass -1. */
  initialIndex?: number;
  color?: ColorName;
  /** The field shows the choice only when its `value` says so. */
  onSelected: (index: number, item?: PickerItem<Value>) => void;
  /** Called before the picker opens. */
  onClick?: () => void;
}

/** A field whose value is picked from a short list. */
export function DropdownInput<Value>({
  data = [],
  initialIndex = 0,
  color,
  onSelected,
  onClick,
  ...fieldProps
}: DropdownInputProps<Value>) {
  const field = useRef<BaseTextHandle>(null);

  const close = () => {
    CustomBottomSheet.hide();
    field.current?.onBlur();
  };

  const open = () => {
    Keyboard.dismiss();
    onClick?.();
    field.current?.onFocus();
    CustomBottomSheet.show({
      snapPoints: [315],
      activityIndicatorColor: color,
      onClose: close,
      children: (
        <WheelPicker
          title={fieldProps.label ?? ''}
          data={data}
          color={color}
          initialIndex={Math.max(initialIndex, 0)}
          onSelectedValue={(index, item) => {
            // The choice may open another sheet, and then this one's end is never reported.
            field.current?.onBlur();
            onSelected(index, item);
          }}
          handlePicker={close}
        />
      ),
    });
  };

  return <BaseText {...fieldProps} ref={field} onPressInputField={open} />;
}
