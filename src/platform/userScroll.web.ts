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
  };
  return handlers as ScrollViewProps;
}
