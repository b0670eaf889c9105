import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

/** Shows a story's component in the middle of the canvas. */
export const centred = (Story: ComponentType) => (
  <View style={styles.centred}>
    <Story />
  </View>
);

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
});
