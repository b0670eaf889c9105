import type { View } from 'react-native';

type MoveFocus = (layer: View | null) => void;

// Phones lead their screen readers by themselves.
export const moveFocusInto: MoveFocus = () => undefined;
export const moveFocusFromButtons: MoveFocus = () => undefined;

export const showFocusForKeys = (): void => undefined;
