import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Icon } from './Icon';

/** Points down at what can be opened, and turns up once it is open. */
export function Chevron({ isOpen }: { isOpen: boolean }) {
  const turn = useSharedValue(isOpen ? 180 : 0);

  useEffect(() => {
    turn.set(withTiming(isOpen ? 180 : 0, { duration: 300, easing: Easing.inOut(Easing.ease) }));
  }, [turn, isOpen]);

  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  return (
    <Animated.View style={style}>
      <Icon source="alt_arrow_down" />
    </Animated.View>
  );
}
