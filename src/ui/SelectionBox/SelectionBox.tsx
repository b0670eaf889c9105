import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText } from '../Text/Text';
import type { TypographyWeight } from '../theme/typography';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

/** What a check box and a radio box have in common. Neither keeps a selection of its own. */
export interface SelectionProps {
  checked?: boolean;
  disabled?: boolean;
  title?: string;
  description?: string;
  /** Receives the opposite of `checked`. */
  onChange?: (checked: boolean) => void;
  /** Stands at the end of the line, and is pressed with it. */
  end?: ReactNode;
  hitSlop?: TouchableProps['hitSlop'];
  /** For a box without texts. */
  accessibilityLabel?: string;
}

interface SelectionBoxProps extends SelectionProps {
  role: 'checkbox' | 'radio';
  titleWeight: TypographyWeight;
  frameStyle: StyleProp<ViewStyle>;
  mark: ReactNode;
}

export type SelectionState = 'disabled' | 'selected' | 'default';

export function selectionState({ checked, disabled }: SelectionProps): SelectionState {
  if (disabled) return 'disabled';
  return checked ? 'selected' : 'default';
}

/** A frame with its mark and the texts beside it, pressable as a whole. */
export function SelectionBox({
  role,
  checked = false,
  disabled = false,
  title,
  description,
  onChange,
  end,
  hitSlop,
  titleWeight,
  frameStyle,
  mark,
  accessibilityLabel,
}: SelectionBoxProps) {
  return (
    <Touchable
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={() => onChange?.(!checked)}
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      style={styles.row}
    >
      <SelectionFrame checked={checked} frameStyle={frameStyle} mark={mark} />
      {(title || description) && (
        <View style={[styles.texts, end !== undefined && styles.aside]}>
          {title && (
            <CustomText
              typography="Subtitle1"
              weight={titleWeight}
              color={disabled ? 'BW-smoke' : 'BW-jet'}
            >
              {title}
            </CustomText>
          )}
          {description && (
            <CustomText typography="Subtitle1" color={disabled ? 'BW-smoke' : 'BW-stone'}>
              {description}
            </CustomText>
          )}
        </View>
      )}
      {end}
    </Touchable>
  );
}

/** The box alone, for rows that take the press as a whole. */
export const SelectionFrame = ({
  checked,
  frameStyle,
  mark,
}: Pick<SelectionBoxProps, 'checked' | 'frameStyle' | 'mark'>) => (
  <View style={[styles.frame, frameStyle]}>{checked && mark}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  frame: {
    width: 21.5,
    height: 21.5,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flexShrink: 1, gap: 4 },
  aside: { flexGrow: 1 },
});
