import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { type ColorName, colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface AddressFrameProps extends PropsWithChildren {
  /** For the edit icon, which stands in every card of the list. */
  name: string;
  selected: boolean;
  isUnverified?: boolean;
  onPressAddress: () => void;
  onPressEditButton: () => void;
  /** Below the row, in the same frame. */
  bottom?: ReactNode;
}

/**
 * An address to choose, with the icon that changes it beside it. In the pressable part the icon would be out of
 * reach for people who listen to the screen.
 */
export function AddressFrame({
  name,
  selected,
  isUnverified = false,
  onPressAddress,
  onPressEditButton,
  bottom,
  children,
}: AddressFrameProps) {
  const translate = useTranslate();
  const [border, background] = frameColors(selected, isUnverified);
  return (
    <View
      style={[styles.frame, { borderColor: colors[border], backgroundColor: colors[background] }]}
    >
      <View style={styles.row}>
        <Touchable
          onPress={onPressAddress}
          accessibilityRole="radio"
          aria-checked={selected}
          style={styles.address}
        >
          {children}
        </Touchable>
        <Icon
          source="edit"
          color={selected ? 'green-seafoam-type' : 'BW-stone'}
          onPress={onPressEditButton}
          accessibilityLabel={`${translate('common.edit')}: ${name}`}
          containerStyle={styles.edit}
        />
      </View>
      {bottom}
    </View>
  );
}

function frameColors(selected: boolean, isUnverified: boolean): [ColorName, ColorName] {
  if (!selected) return ['BW-lilia', 'BW-white'];
  return isUnverified
    ? ['brand-red-dark10', 'red-firetruck']
    : ['green-seafoam-type', 'green-seafoam-light'];
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 12 },
  row: { flexDirection: 'row' },
  address: { flex: 1, gap: 8, paddingVertical: 16, paddingLeft: 16 },
  edit: { justifyContent: 'center', paddingHorizontal: 16 },
});
