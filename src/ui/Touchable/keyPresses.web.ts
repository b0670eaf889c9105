import type { KeyboardEvent } from 'react';

/** The kit lets the space bar press buttons alone, but it also ticks boxes and moves switches. */
export const pressableByKeys = {
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    if (event.currentTarget.getAttribute('role') !== 'button') pressWith([' '], event);
  },
};

/** The kit gives a pressable text no keys at all. */
export const textPressableByKeys = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => pressWith([' ', 'Enter'], event),
};

function pressWith(keys: string[], event: KeyboardEvent<HTMLElement>) {
  if (event.target !== event.currentTarget || !keys.includes(event.key)) return;
  event.preventDefault();
  event.currentTarget.click();
}
