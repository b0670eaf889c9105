import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { appWidth } from '#/platform/windowSize';
import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { ThemeProvider } from '#/ui/theme/ThemeProvider';

import { AuthProvider } from './session/AuthProvider';

export const Providers = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider>
    <GestureHandlerRootView style={styles.root}>
      <QueryClientProvider>
        <AuthProvider>
          <ThemeProvider>
            <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
          </ThemeProvider>
        </AuthProvider>
      </QueryClientProvider>
    </GestureHandlerRootView>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({ root: { flex: 1, ...appWidth } });
