import type { View } from 'react-native';

type Layer = (view: View | null) => void;

const noLayer: Layer = () => undefined;

// Phones have no keys that move from control to control. What their screen readers reach stands in `readerFocus`.
export const useFocusInside = (): Layer => noLayer;
export const useFocusFromButtons = (): Layer => noLayer;

export const showFocusForKeys = (): void => undefined;
