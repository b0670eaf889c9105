import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_HEIGHT } from './productLayout';
import { useGroupSelection } from './RestaurantDetailProvider';

/** By then a list has opened, and those above, which may fail too, have pushed this one down. */
const OPENED_AFTER = 300;
/** Between an opened list and the bar beneath the page. */
const DISTANCE = 16;

/**
 * Scrolls to the group when it is the first that keeps the product out of the basket, and just as far as it takes
 * when people open it at the page's end.
 */
export function useGroupInView(key: string) {
  const view = useRef<View>(null);
  const { top } = useSafeAreaInsets();
  const { failed, topRef, parentRef } = useGroupSelection();

  const show = useEffectEvent(() =>
    topRef.current?.measureInWindow((_left, start) =>
      view.current?.measureInWindow((_x, y) => {
        const offset = Math.max(y - start - top - HEADER_HEIGHT - 24, 0);
        parentRef.current?.scrollTo({ y: offset, animated: true });
      }),
    ),
  );
  useEffect(() => {
    if (failed?.groupKey !== key) return;
    const timer = setTimeout(() => show(), OPENED_AFTER);
    return () => clearTimeout(timer);
  }, [failed, key]);

  const showWhole = () =>
    void setTimeout(() => {
      const page = parentRef.current?.getNativeScrollRef();
      page?.measureInWindow((_left, pageTop, _width, pageHeight) =>
        topRef.current?.measureInWindow((_start, start) =>
          view.current?.measureInWindow((_x, y, _listWidth, height) => {
            const hidden = y + height + DISTANCE - (pageTop + pageHeight);
            if (hidden > 0) {
              parentRef.current?.scrollTo({ y: pageTop - start + hidden, animated: true });
            }
          }),
        ),
      );
    }, OPENED_AFTER);

  return { view, showWhole };
}
