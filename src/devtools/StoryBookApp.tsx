import { lazy, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

const Catalogue = lazy(() => import('../../.rnstorybook'));

/** The component catalogue, which a build without an environment shows in place of the app. */
export function StoryBookApp() {
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.fill}>
        <Suspense fallback={<ActivityIndicator style={styles.fill} />}>
          <GestureHandlerRootView style={styles.fill}>
            <Catalogue />
          </GestureHandlerRootView>
        </Suspense>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
