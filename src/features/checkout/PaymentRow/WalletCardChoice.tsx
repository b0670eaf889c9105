import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { RadioMark } from '#/ui/RadioBox/RadioMark';
import { Body, Caption } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

interface WalletCardChoiceProps {
  text: string;
  /** Gives a long text further lines, where its end matters. */
  isWrapped?: boolean;
  icon?: IconName;
  /** Without one, the icon keeps its own colours. */
  iconColor?: ColorName;
  /** Makes the row one of several, of which one is chosen. */
  checked?: boolean;
  /** Stands at the right end of a row that is no choice: what it leads to, or the icon for that. */
  right?: IconName | ReactElement | false;
  onPress?: () => void;
  disabled?: boolean;
  /** Stands below the row. */
  hint?: string;
}

/** A way to pay, wherever one is shown or chosen. */
export function WalletCardChoice({
  text,
  isWrapped = false,
  icon = 'card',
  iconColor,
  checked,
  right,
  onPress,
  disabled = false,
  hint,
}: WalletCardChoiceProps) {
  const isChoice = checked !== undefined;
  const end = typeof right === 'string' ? <Icon source={right} color="BW-black" /> : right;
  return (
    <View style={styles.block}>
      <Touchable
        onPress={onPress}
        disabled={disabled || !onPress}
        accessibilityRole={isChoice ? 'radio' : onPress ? 'button' : 'none'}
        aria-checked={checked}
        style={styles.row}
      >
        <Icon source={icon} color={iconColor} size={styles.icon} />
        <Body
          color={disabled ? 'BW-smoke' : 'BW-jet'}
          numberOfLines={isWrapped ? undefined : 1}
          style={styles.text}
        >
          {text}
        </Body>
        {isChoice ? <RadioMark checked={checked} disabled={disabled} /> : end}
      </Touchable>
      {hint && <Caption>{hint}</Caption>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 12,
    ...frame,
    borderColor: colors['BW-disable'],
  },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  text: { flex: 1 },
});
