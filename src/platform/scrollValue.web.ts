import type { Animated } from 'react-native';

import type { ScrollListener } from './scrollValue.types';

/** There is no other thread here. Beyond the limit nothing moves any more, and nothing needs to be drawn. */
export function followScroll(
  value: Animated.Value,
  limit: number,
  listener: ScrollListener,
): ScrollListener {
  let last = -1;
  return (event) => {
    const offset = Math.min(event.nativeEvent.contentOffset.y, limit);
    if (offset !== last) value.setValue(offset);
    last = offset;
    listener(event);
  };
}
