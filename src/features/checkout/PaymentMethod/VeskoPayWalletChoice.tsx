import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Row } from '#/ui/Row/Row';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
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
      <Row gap={12} style={styles.card}>
        <Icon source={iconName} color={themeColor} size={styles.icon} />
        <View style={styles.text}>
          <Body color="BW-jet">{title}</Body>
          <Heading>{balanceText(balance, currency)}</Heading>
        </View>
        {rightChildren}
      </Row>
      <Row gap={12}>
        <Body style={styles.text}>{description}</Body>
        <ToggleSwitch
          accessibilityLabel={description}
          checked={checked}
          disable={balance === 0}
          onToggle={onToggle}
        />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 12 },
  card: { ...frame, padding: 16, borderColor: colors['BW-disable'] },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  text: { flex: 1 },
});
