import type { ScrollViewProps } from 'react-native';

/** For lists that have to tell a person's scrolling from their own. */
export const useUserScroll = (listener: () => void): ScrollViewProps => ({
  onScrollEndDrag: listener,
});
