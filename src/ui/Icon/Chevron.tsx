import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Icon } from './Icon';

const motion = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** Points down at what can be opened, and turns up once it is open. */
export function Chevron({ isOpen }: { isOpen: boolean }) {
  const style = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '180deg' : '0deg', motion) }],
  }));
  return (
    <Animated.View style={style}>
      <Icon source="alt_arrow_down" />
    </Animated.View>
  );
}
