/*
 * Answers on phones to the browser helpers' names: no props added, no clicks dropped.
 */
import type { AccessibilityRole } from 'react-native';

type PressProps = (role?: AccessibilityRole) => Record<string, unknown>;

// Phones need no help with presses.
export const touchableInBrowser: PressProps = () => ({});
export const textInBrowser: PressProps = () => ({});
export const pressNothingAfterDrag = (): void => undefined;
