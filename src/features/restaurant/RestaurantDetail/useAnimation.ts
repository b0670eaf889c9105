import type { Animated } from 'react-native';

import { HEADER_MIN_HEIGHT } from '../rules/menuLayout';

export const IMAGE_HEIGHT = 166;
/** How far the page has been scrolled when the bar's title begins to show. */
export const TITLE_FROM = 120;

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
  // The title begins to show there.
  const badgeOpacity = animationValue.interpolate({
    inputRange: [0, TITLE_FROM],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return {
    viewAnimatedStyle: { transform: [{ translateY: animationValue }] },
    imageAnimatedStyle: {
      opacity: along([1, 0]),
      transform: [{ translateY: along([0, shrunk / 2]) }],
    },
    badgeAnimatedStyle: { opacity: badgeOpacity, transform: [{ translateY: along([0, shrunk]) }] },
    textAnimatedStyle: { transform: [{ translateY: along([0, shrunk]) }] },
  };
}
