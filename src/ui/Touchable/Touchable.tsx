import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

import { touchableInBrowser } from './browserPresses';

export interface TouchableProps extends TouchableOpacityProps {
  ref?: Ref<View>;
}

const wideTouchArea = { top: 10, right: 10, bottom: 10, left: 10 };

/** What everything pressable is made of, so that each press feels the same. */
export function Touchable({
  activeOpacity = 0.5,
  hitSlop = wideTouchArea,
  accessibilityRole = 'button',
  ...rest
}: TouchableProps) {
  return (
    <TouchableOpacity
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      accessibilityRole={accessibilityRole}
      {...touchableInBrowser(accessibilityRole)}
      {...rest}
    />
  );
}
