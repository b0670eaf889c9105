import type { ScrollViewProps } from 'react-native';

/** A browser tells the beginning of each kind of scrolling, and the end of none. */
export function useUserScroll(listener: () => void): ScrollViewProps {
  const handlers = {
    onWheel: listener,
    onTouchMove: listener,
    onKeyDown: listener,
    // The scroll bar belongs to the list itself.
    onMouseDown: ({ target, currentTarget }: MouseEvent) => {
      if (target === currentTarget) listener();
    },
    // By itself a browser scrolls on when rows go, so that those that stay keep their place.
    style: { overflowAnchor: 'none' },
  };
  return handlers as ScrollViewProps;
}
