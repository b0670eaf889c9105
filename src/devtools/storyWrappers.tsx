import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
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

const Stack = createNativeStackNavigator();

/** The same for what asks the navigator, as whole pages do. */
export const asScreen = (Story: ComponentType) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Story">{() => <Story />}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  across: { flex: 1, justifyContent: 'center' },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
  window: { flex: 1, justifyContent: 'center', gap: 12, padding: 16 },
});
