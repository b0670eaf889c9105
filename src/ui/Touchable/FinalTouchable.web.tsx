import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

import { clientState } from '#/services/query/clientState';

const isHeld = clientState<boolean>(['final-presses-are-held'], false);
let release: ReturnType<typeof setTimeout> | undefined;

/**
 * Says of everything final that it can't be pressed yet, for so long, in milliseconds. A script presses at once, but
 * waits for what is enabled. People's presses are judged one by one.
 */
export function holdFinalPresses(time: number): void {
  clearTimeout(release);
  // A timer may be early, by the clock that judges presses.
  release = setTimeout(() => isHeld.write(false), time + 50);
  isHeld.write(true);
}

export function FinalTouchable(properties: TouchableOpacityProps & { ref?: Ref<View> }) {
  const isNew = isHeld.useValue();
  return <TouchableOpacity {...properties} aria-disabled={isNew || properties.disabled} />;
}
