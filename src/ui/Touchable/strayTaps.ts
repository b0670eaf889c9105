import type { GestureResponderEvent } from 'react-native';

import { holdFinalPresses } from './FinalTouchable';

// A press belongs to what people were looking at. The impatient tap again, and by then the next page may lie beneath
// the finger, or what a sheet has covered: such a tap was not meant for it. Whoever taps elsewhere has aimed.

/** In milliseconds. As long the finger has to rest before it can press what has come to lie beneath it. */
const PAUSE = 450;
/** The same for what can't be taken back: people must have been able to read it. */
const GLANCE = 1100;
/** Who still taps after so long has seen the page, and means it. */
const LONG_LOOK = 2500;
/** In points: a finger that taps again comes down as near as this. */
const REACH = 50;

let shownAt = -Infinity;
let last = { button: {} as unknown, x: 0, y: 0, pressedAt: 0, tappedAt: 0 };

/** From now on something else is to be seen: another page, a popup, or what the veil has covered. */
export function noteNewSight(): void {
  shownAt = Date.now();
  holdFinalPresses(GLANCE);
}

export interface PressKind {
  /** What it does can't be taken back: it pays, sends or deletes. */
  isFinal?: boolean;
  /** Buttons that mean the same may be pressed one right after the other, also on several pages: back, back. */
  meaning?: 'back';
}

/** Lets a press through, unless it comes from a tap that was meant for what lay there before. */
export const unlessStray =
  (onPress: (event: GestureResponderEvent) => void, kind: PressKind = {}) =>
  (event: GestureResponderEvent): void => {
    if (!isStray(event, kind)) onPress(event);
  };

interface Tap {
  currentTarget?: unknown;
  nativeEvent?: { pageX?: number; pageY?: number; pointerType?: string; detail?: number };
}

function isStray({ currentTarget, nativeEvent = {} }: Tap = {}, { isFinal, meaning }: PressKind) {
  const { pageX: x = 0, pageY: y = 0, pointerType, detail = 1 } = nativeEvent;
  // Keys and screen readers press what has the focus, and at no place.
  if (!x && !y) return false;

  const now = Date.now();
  const button = meaning ?? currentTarget;
  const isMouse = pointerType === 'mouse';
  const isNewThere = shownAt >= last.pressedAt && Math.hypot(x - last.x, y - last.y) < REACH;
  if (isNewThere) {
    const rest = now - Math.max(last.tappedAt, shownAt);
    const isSame = button === last.button;
    const isRead = rest >= GLANCE || (rest >= PAUSE && (isSame || now - shownAt >= LONG_LOOK));
    // A mouse has aimed, unless it clicks twice.
    const isAimed = rest >= PAUSE || isSame || (isMouse && detail < 2);
    if (isFinal ? !isRead : !isAimed) {
      last.tappedAt = now;
      if (isFinal) holdFinalPresses(GLANCE);
      return true;
    }
  }
  last = { button, x, y, pressedAt: now, tappedAt: now };
  return false;
}
