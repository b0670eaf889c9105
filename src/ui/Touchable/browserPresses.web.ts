import type { KeyboardEvent } from 'react';
import type { AccessibilityRole } from 'react-native';

/** What a touchable lacks in a browser: the space bar presses nothing but native buttons there. */
export const touchableInBrowser = (role?: AccessibilityRole): Record<string, unknown> => ({
  ...plainElement(role),
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => pressWith([' '], event),
});

/** A pressable text lacks the focus and all keys. */
export const textInBrowser = (role?: AccessibilityRole): Record<string, unknown> => ({
  ...plainElement(role),
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => pressWith([' ', 'Enter'], event),
});

/** For the start of a drag: a mouse that lets go also clicks what lies under it, which a finger doesn't. */
export function pressNothingAfterDrag(): void {
  const drop = (event: Event) => event.stopPropagation();
  // The click comes right after the end of the drag, if it comes.
  const forget = () => setTimeout(() => document.removeEventListener('click', drop, true));
  document.addEventListener('click', drop, true);
  document.addEventListener('pointerup', forget, { once: true, capture: true });
  document.addEventListener('pointercancel', forget, { once: true, capture: true });
}

/**
 * The kit makes a native button of everything with this role, and such a button may hold no other: a card with a
 * heart on it would break that. It doesn't know the role with a blank, which means the same to a browser.
 */
const plainElement = (role?: AccessibilityRole) =>
  role === 'button' ? { accessibilityRole: 'button ' } : {};

function pressWith(keys: string[], event: KeyboardEvent<HTMLElement>) {
  if (event.target !== event.currentTarget || !keys.includes(event.key)) return;
  event.preventDefault();
  event.currentTarget.click();
}
