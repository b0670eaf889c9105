import { useEffect, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

import { colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { listenForPulls } from './listenForPulls';

/** The kit's own control never asks for anything in a browser. This one stands around the scrolled view too. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const { themeColor } = useTheme();
  const host = useRef<View>(null);

  useEffect(() => {
    if (host.current instanceof HTMLElement && !refreshing && onRefresh) {
      return listenForPulls(host.current, onRefresh);
    }
  }, [refreshing, onRefresh]);

  return (
    <View ref={host} style={style}>
      {refreshing && (
        <ActivityIndicator color={colors[themeColor]} style={styles.spinner} testID="refreshing" />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ spinner: { paddingVertical: 12 } });
