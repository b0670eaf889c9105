/*
 * Gives pressable things their shared defaults, filters presses through unlessStray and adds what
 * a browser needs. `isFinal` and `meaning` are taken out of the props here: they guide the filter,
 * and `isFinal` also picks the element.
 */
import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

import { touchableInBrowser } from './browserPresses';
import { FinalTouchable } from './FinalTouchable';
import { type PressKind, unlessStray } from './strayTaps';

export interface TouchableProps extends TouchableOpacityProps, PressKind {
  ref?: Ref<View>;
}

const wideTouchArea = { top: 10, right: 10, bottom: 10, left: 10 };

/** What everything pressable is made of, so that each press feels the same. */
export function Touchable({
  activeOpacity = 0.5,
  hitSlop = wideTouchArea,
  accessibilityRole = 'button',
  isFinal,
  meaning,
  onPress,
  ...rest
}: TouchableProps) {
  const Element = isFinal ? FinalTouchable : TouchableOpacity;
  // Without an onPress no filter is made. The caller's remaining props come last, so they win over
  // the browser's.
  return (
    <Element
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      accessibilityRole={accessibilityRole}
      onPress={onPress && unlessStray(onPress, { isFinal, meaning })}
      {...touchableInBrowser(accessibilityRole)}
      {...rest}
    />
  );
}
