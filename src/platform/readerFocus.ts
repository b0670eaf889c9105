import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type View, type ViewProps } from 'react-native';

/** What lies beneath something else is neither read nor pressed. */
export const hiddenFromReaders = (isHidden: boolean): ViewProps => ({
  accessibilityElementsHidden: isHidden,
  importantForAccessibility: isHidden ? 'no-hide-descendants' : 'auto',
});

/** For the upper edge of a sheet: screen readers go there once it has slid in, and can close it from there. */
export function useFirstStop(label: string, close: () => void) {
  const edge = useRef<View>(null);

  useEffect(() => {
    const timer = setTimeout(() => {
      if (edge.current) AccessibilityInfo.sendAccessibilityEvent(edge.current, 'focus');
    }, SLIDE);
    return () => clearTimeout(timer);
  }, []);

  return {
    ref: edge,
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: label,
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: close,
  } as const;
}

/** Longer than a sheet takes, in milliseconds. Nothing goes to what is still out of sight. */
const SLIDE = 400;
