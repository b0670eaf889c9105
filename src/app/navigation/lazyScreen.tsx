import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '#/ui/theme/colors';

/** A screen whose code is loaded when it is first opened; until then the page stays blank. */
export function lazyScreen(load: () => Promise<{ default: ComponentType }>): ComponentType {
  const Screen = lazy(load);
  return () => (
    <Suspense fallback={<View style={styles.blank} />}>
      <Screen />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: colors['BW-white'] },
});
