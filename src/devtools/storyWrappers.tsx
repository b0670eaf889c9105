import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

/** Shows a story's component in the middle of the canvas. */
export const centred = (Story: ComponentType) => (
  <View style={styles.centred}>
    <Story />
  </View>
);

/** The same for a component that opens the bottom sheet. */
export const withBottomSheet = (Story: ComponentType) => (
  <GestureHandlerRootView style={styles.window}>
    <Story />
    <CustomBottomSheet />
  </GestureHandlerRootView>
);

/** The same for what takes the whole width. */
export const acrossTheMiddle = (Story: ComponentType) => (
  <View style={styles.across}>
    <Story />
  </View>
);

const styles = StyleSheet.create({
  across: { flex: 1, justifyContent: 'center' },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
  window: { flex: 1, justifyContent: 'center', gap: 12, padding: 16 },
});
