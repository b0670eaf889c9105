/*
 * Renders a pressable title with a chevron and, while open, the children below it. The open state
 * lives in the component itself, so a parent can set only its starting value and isn't told of
 * changes. Closing unmounts the children, which therefore lose their own state.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chevron } from '#/ui/Icon/Chevron';
import { CustomText, type CustomTextProps } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

type CollapseProps = PropsWithChildren<{
  title: string;
  /**
   * Spread last, so these win over the defaults. A weight given here also switches off the change
   * between medium and bold, and a style replaces the one that lets the title fill the row.
   */
  titleProps?: Partial<CustomTextProps>;
  /** Whether it is open at first. */
  initialValue?: boolean;
}>;

/** A title that shows and hides what belongs to it. */
export function Collapse({ title, titleProps, initialValue = false, children }: CollapseProps) {
  // The initial value counts on the first render only; changing the prop later neither opens nor
  // closes the block.
  const [isOpen, setOpen] = useState(initialValue);

  return (
    <View style={styles.block}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        <CustomText
          typography="Subtitle1"
          weight={isOpen ? 'bold' : 'medium'}
          color="BW-jet"
          style={styles.title}
          {...titleProps}
        >
          {title}
        </CustomText>
        <Chevron isOpen={isOpen} />
      </Touchable>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderBottomWidth: 1, borderColor: colors['BW-lilia'] },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  title: { flex: 1 },
});
