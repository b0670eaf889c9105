import { AccessibilityInfo, Platform } from 'react-native';

/** Has a screen reader say something. But for iPhones', they notice by themselves what changes in a text that is live. */
export function sayAloud(text: string, isInLiveText = true): void {
  if (Platform.OS === 'ios' || !isInLiveText) AccessibilityInfo.announceForAccessibility(text);
}
