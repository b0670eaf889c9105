import type { Animated } from 'react-native';

import { HEADER_MIN_HEIGHT } from '../rules/menuLayout';

export const IMAGE_HEIGHT = 166;

interface HeaderMotion {
  /** How far the page has been scrolled. */
  animationValue: Animated.AnimatedInterpolation<number>;
  /** The header's whole height, once it is known. */
  height?: number;
  insetTop: number;
}

/**
 * The header stays in its place while the menu moves up beneath it: the texts slide over the picture, which fades. All
 * of it is done by shifts, which cost a phone next to nothing.
 */
export function useAnimation({ animationValue, height, insetTop }: HeaderMotion) {
  if (height === undefined) return {};
  const least = HEADER_MIN_HEIGHT + insetTop;
  const range = Math.max(height - least, 1);
  const along = (outputRange: [number, number]) =>
    animationValue.interpolate({ inputRange: [0, range], outputRange, extrapolate: 'clamp' });
  const shrunk = least - IMAGE_HEIGHT;
  const opacity = along([1, 0]);
  return {
    viewAnimatedStyle: { transform: [{ translateY: animationValue }] },
    imageAnimatedStyle: { opacity, transform: [{ translateY: along([0, shrunk / 2]) }] },
    badgeAnimatedStyle: { opacity, transform: [{ translateY: along([0, shrunk]) }] },
    textAnimatedStyle: { transform: [{ translateY: along([0, shrunk]) }] },
  };
}
