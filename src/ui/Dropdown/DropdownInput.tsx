import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { BaseText, type BaseTextHandle, type BaseTextProps } from '../Input/BaseText';
import { behindVeil } from '../Loading/veil';
import type { ColorName } from '../theme/colors';
import { showBackEndToast } from '../Toast/backEndToast';
import { type PickerItem, WheelPicker } from '../WheelPicker/WheelPicker';

interface DropdownInputProps<Value> extends Omit<BaseTextProps, 'ref' | 'onPressInputField'> {
  data?: PickerItem<Value>[];
  /** Gives the list where `data` is still empty. The picker waits for it. */
  load?: () => Promise<PickerItem<Value>[]>;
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
  load,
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
    if (data.length > 0 || !load) return show(data, initialIndex);
    behindVeil(async (isStillHere) => {
      const rows = await load();
      const index = rows.findIndex(({ title }) => title === fieldProps.value);
      if (isStillHere()) show(rows, index);
    }).catch(showBackEndToast);
  };

  const show = (rows: PickerItem<Value>[], index: number) => {
    field.current?.onFocus();
    CustomBottomSheet.show({
      snapPoints: [315],
      activityIndicatorColor: color,
      onClose: close,
      children: (
        <WheelPicker
          title={fieldProps.label ?? ''}
          data={rows}
          color={color}
          initialIndex={Math.max(index, 0)}
          onSelectedValue={(chosen, item) => {
            // The choice may open another sheet, and then this one's end is never reported.
            field.current?.onBlur();
            onSelected(chosen, item);
          }}
          handlePicker={close}
        />
      ),
    });
  };

  return <BaseText {...fieldProps} ref={field} onPressInputField={open} />;
}
