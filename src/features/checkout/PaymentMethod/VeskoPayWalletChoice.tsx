import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { balanceText } from '../rules/amounts';

interface VeskoPayWalletChoiceProps {
  iconName: IconName;
  title: string;
  /** Absent without a wallet. */
  balance?: number;
  currency: string;
  /** What the switch is for. */
  description: string;
  checked?: boolean;
  onToggle: (checked: boolean) => void;
  rightChildren?: ReactNode;
}

/** A balance, and whether it pays for this order. An empty one can't. */
export function VeskoPayWalletChoice({
  iconName,
  title,
  balance,
  currency,
  description,
  checked = false,
  onToggle,
  rightChildren,
}: VeskoPayWalletChoiceProps) {
  const { themeColor } = useTheme();
  return (
    <View style={styles.choice}>
      <View style={styles.card}>
        <Icon source={iconName} color={themeColor} size={styles.icon} />
        <View style={styles.text}>
          <Body color="BW-jet">{title}</Body>
          <Heading>{balanceText(balance, currency)}</Heading>
        </View>
        {rightChildren}
      </View>
      <View style={styles.row}>
        <Body style={styles.text}>{description}</Body>
        <ToggleSwitch
          accessibilityLabel={description}
          checked={checked}
          disable={balance === 0}
          onToggle={onToggle}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['BW-disable'],
  },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
