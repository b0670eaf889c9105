import type { View } from 'react-native';

/** The next press of the tab key goes to the dialog's first control. */
export const moveFocusInto = (dialog: View | null): void => dialog?.focus();
