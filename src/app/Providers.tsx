import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { GestureRoot } from '#/platform/GestureRoot';
import { appWidth } from '#/platform/windowSize';
import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { ThemeProvider } from '#/ui/theme/ThemeProvider';
import { ToastArea } from '#/ui/Toast/ToastArea';

import { AuthProvider } from './session/AuthProvider';

export const Providers = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <GestureRoot style={styles.root}>
      <ToastArea style={styles.page}>
        <QueryClientProvider>
          <AuthProvider>
            <ThemeProvider>{children}</ThemeProvider>
          </AuthProvider>
        </QueryClientProvider>
      </ToastArea>
    </GestureRoot>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({ root: { flex: 1, ...appWidth }, page: { flex: 1 } });
