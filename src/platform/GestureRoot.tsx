/** Swipes and pulls are felt within it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
