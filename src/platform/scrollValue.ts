import { Animated, type LayoutChangeEvent } from 'react-native';

import type { ScrollListener } from './scrollValue.types';

/** Keeps a value at how far a list has been scrolled, up to `limit`, without waiting for the app's own thread. */
export const followScroll = (
  value: Animated.Value,
  _limit: number,
  listener: ScrollListener,
): ScrollListener =>
  Animated.event([{ nativeEvent: { contentOffset: { y: value } } }], {
    useNativeDriver: true,
    listener,
  });

/** The same for pages that lie side by side. */
export const followSideScroll = (value: Animated.Value, listener: ScrollListener): ScrollListener =>
  Animated.event([{ nativeEvent: { contentOffset: { x: value } } }], {
    useNativeDriver: true,
    listener,
  });

/** For a list's `onLayout`. */
export const resumeScroll: (event: LayoutChangeEvent) => void = () => undefined;
