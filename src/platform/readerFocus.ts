import { AccessibilityInfo, type View, type ViewProps } from 'react-native';

/** What lies beneath something else is neither read nor pressed. */
export const hiddenFromReaders = (isHidden: boolean): ViewProps => ({
  accessibilityElementsHidden: isHidden,
  importantForAccessibility: isHidden ? 'no-hide-descendants' : 'auto',
});

/** For the upper edge of a sheet: screen readers go there when it opens, and can close it from there. */
export const firstStop = (label: string, close: () => void) => ({
  ref: (view: View | null) => {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  accessible: true,
  accessibilityRole: 'button' as const,
  accessibilityLabel: label,
  accessibilityActions: [{ name: 'activate' }],
  onAccessibilityAction: close,
});
