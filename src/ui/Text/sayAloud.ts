import { AccessibilityInfo, Platform } from 'react-native';

/** Has an iPhone's screen reader say something. Others notice by themselves what changes in a text that is live. */
export function sayAloud(text: string): void {
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text);
}
