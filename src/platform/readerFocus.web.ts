import type { ViewProps } from 'react-native';

// In browsers screen readers follow the focus, which `keyboardFocus` keeps in the topmost layer.

export const hiddenFromReaders: (isHidden: boolean) => ViewProps = () => ({});
export const useFirstStop: (label: string, close: () => void) => ViewProps = () => ({});
