import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { GLOW } from './glowLook';

/** Passes from the one colour to the other, again and again. */
export function Glow({ borderRadius }: { borderRadius: number }) {
  const glow = useSharedValue(0);
  useEffect(() => {
    glow.set(withRepeat(withTiming(1, { duration: GLOW.duration }), -1));
  }, [glow]);

  const glowing = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(glow.get(), [0, 1], [GLOW.from, GLOW.to]),
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, { borderRadius }, glowing]} />;
}
