import { type PropsWithChildren, useEffect, useState } from 'react';
import { PanResponder, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { hiddenFromRecording } from '#/platform/sessionRecording';

interface AnimatedContainerProps {
  position: 'top' | 'bottom';
  isVisible: boolean;
  bottomOffset: number;
  isPrivate?: boolean;
  /** Called when a person pushes the toast out of the window. */
  onHide: () => void;
}

/** The frame that slides in from an edge of the window and can be pushed back out. */
export function AnimatedContainer({
  position,
  isVisible,
  bottomOffset,
  isPrivate,
  onHide,
  children,
}: PropsWithChildren<AnimatedContainerProps>) {
  const insets = useSafeAreaInsets();
  const offset = position === 'top' ? insets.top + 12 : bottomOffset;
  const direction = position === 'top' ? -1 : 1;

  const height = useSharedValue(SHORT_TOAST);
  const presence = useSharedValue(0);
  const travel = useSharedValue(0);
  const place = useAnimatedStyle(() => {
    const hiddenShift = direction * (height.get() + offset);
    return { transform: [{ translateY: hiddenShift * (1 - presence.get()) + travel.get() }] };
  });
  const reach = useSharedValue(0);
  const [{ panHandlers }] = useState(() => pushOut({ reach, travel, onHide }));

  useEffect(() => reach.set(direction * offset), [reach, direction, offset]);

  useEffect(() => {
    presence.set(withTiming(isVisible ? 1 : 0, slide));
    travel.set(withTiming(0, slide));
  }, [isVisible, presence, travel]);

  return (
    <Animated.View
      {...panHandlers}
      {...(isPrivate && hiddenFromRecording)}
      aria-hidden={!isVisible}
      aria-live="polite"
      onLayout={({ nativeEvent }) => height.set(Math.max(SHORT_TOAST, nativeEvent.layout.height))}
      style={[styles.frame, { [position]: offset }, place]}
    >
      {children}
    </Animated.View>
  );
}

interface PushOptions {
  /** How far the toast follows: up is negative. */
  reach: SharedValue<number>;
  travel: SharedValue<number>;
  onHide: () => void;
}

/** The frame follows the finger towards its edge alone. Any way that it has gone there hides it. */
function pushOut({ reach, travel, onHide }: PushOptions) {
  const towardsEdge = (dy: number) =>
    Math.max(Math.min(0, reach.get()), Math.min(Math.max(0, reach.get()), dy));

  const comeBack = () => travel.set(withTiming(0, { duration: 100, easing: Easing.linear }));

  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => travel.set(towardsEdge(dy)),
    onPanResponderRelease: (_, { dy }) => {
      if (towardsEdge(dy) !== 0) onHide();
      else comeBack();
    },
    onPanResponderTerminate: comeBack,
  });
}

/** No toast slides less than this: a new one may be taller than the one that was measured. */
const SHORT_TOAST = 100;
const slide = { duration: 300, easing: Easing.linear };

const styles = StyleSheet.create({
  // Above an open sheet, which would hide what went wrong in it.
  frame: { position: 'absolute', zIndex: 1, left: 20, right: 20, userSelect: 'none' },
});
