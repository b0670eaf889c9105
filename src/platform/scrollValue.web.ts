import type { Animated, LayoutChangeEvent } from 'react-native';

import type { ScrollListener } from './scrollValue.types';

/** There is no other thread here. Beyond the limit nothing moves any more, and nothing needs to be drawn. */
export function followScroll(
  value: Animated.Value,
  limit: number,
  listener: ScrollListener,
): ScrollListener {
  let last = -1;
  return (event) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    if (layoutMeasurement.height === 0) return;
    const offset = Math.min(contentOffset.y, limit);
    if (offset !== last) value.setValue(offset);
    last = offset;
    listener(event);
  };
}

export const followSideScroll =
  (value: Animated.Value, listener: ScrollListener): ScrollListener =>
  (event) => {
    value.setValue(event.nativeEvent.contentOffset.x);
    listener(event);
  };

/**
 * A list whose page was left while it still moved takes itself for one that stands at its top, since nothing that is
 * hidden has a place. It hears where it stands when it shows again.
 */
export function resumeScroll({ nativeEvent }: LayoutChangeEvent): void {
  const { layout, target } = nativeEvent as typeof nativeEvent & { target?: unknown };
  if (layout.height > 0 && target instanceof Element) target.dispatchEvent(new Event('scroll'));
}
