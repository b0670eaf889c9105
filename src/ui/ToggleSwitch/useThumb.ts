import { useLayoutEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

const spring = { mass: 1, damping: 25, stiffness: 120 };

/** A thumb that springs to its place of rest, and follows `target` meanwhile. */
export function useThumb(rest: number) {
  const target = useSharedValue(0);
  useLayoutEffect(() => target.set(rest), [target, rest]);

  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(target.get(), spring) }],
  }));
  return { target, thumbStyle };
}
