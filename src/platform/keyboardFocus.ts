import type { View } from 'react-native';

/** Phones lead their screen readers into a dialog by themselves. */
export const moveFocusInto: (dialog: View | null) => void = () => undefined;
