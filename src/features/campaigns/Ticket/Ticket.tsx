import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { type ColorName, colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';

interface TicketProps {
  /** What stands on the part that would be torn off, beneath the logo. */
  stub: ReactNode;
  children: ReactNode;
  /** The colour around the ticket, which shows in its notches. */
  ground: ColorName;
  style?: StyleProp<ViewStyle>;
}

const DASHES = Array.from({ length: 20 }, (_, index) => index);

/** A coupon on paper. */
export function Ticket({ stub, children, ground, style }: TicketProps) {
  const { themeColor } = useTheme();
  const frame = StyleSheet.flatten(style);
  const notch = [
    styles.notch,
    { backgroundColor: colors[ground], borderColor: frame?.borderColor ?? colors[ground] },
  ];
  return (
    <View style={[styles.ticket, style]}>
      <View style={styles.stub}>
        <Icon source="logo" color={themeColor} />
        {stub}
      </View>
      <View style={styles.tear}>
        <View style={[notch, styles.topNotch]} />
        {DASHES.map((dash) => (
          <View key={dash} style={styles.dash} />
        ))}
        <View style={[notch, styles.bottomNotch]} />
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const NOTCH = 16;

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    minHeight: 112,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
    overflow: 'hidden',
  },
  stub: {
    width: '27%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 4,
  },
  tear: {
    width: NOTCH,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: NOTCH,
  },
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderWidth: 1,
    borderRadius: NOTCH / 2,
  },
  topNotch: { top: -NOTCH / 2 },
  bottomNotch: { bottom: -NOTCH / 2 },
  dash: { width: 1, height: 2, backgroundColor: colors['BW-smoke'] },
  body: { flex: 1, justifyContent: 'center', gap: 4, padding: 12, paddingLeft: 4 },
});
