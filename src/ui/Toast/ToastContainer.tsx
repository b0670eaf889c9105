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

interface AnimatedContainerProps {
  position: 'top' | 'bottom';
  isVisible: boolean;
  bottomOffset: number;
  /** Called when a person pushes the toast out of the window. */
  onHide: () => void;
}

/** The frame that slides in from an edge of the window and can be pushed back out. */
export function AnimatedContainer({
  position,
  isVisible,
  bottomOffset,
  onHide,
  children,
}: PropsWithChildren<AnimatedContainerProps>) {
  const insets = useSafeAreaInsets();
  const offset = position === 'top' ? insets.top + 12 : bottomOffset;
  const hiddenShift = position === 'top' ? -(100 + offset) : 100 + offset;

  const presence = useSharedValue(0);
  const travel = useSharedValue(0);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: hiddenShift * (1 - presence.get()) + travel.get() }],
  }));
  const [{ panHandlers }] = useState(() => pushOut({ position, offset, travel, onHide }));

  useEffect(() => {
    presence.set(withTiming(isVisible ? 1 : 0, slide));
    travel.set(withTiming(0, slide));
  }, [isVisible, presence, travel]);

  return (
    <Animated.View
      {...panHandlers}
      aria-hidden={!isVisible}
      aria-live="polite"
      style={[styles.frame, { [position]: offset }, place]}
    >
      {children}
    </Animated.View>
  );
}

interface PushOptions {
  position: 'top' | 'bottom';
  offset: number;
  travel: SharedValue<number>;
  onHide: () => void;
}

/** The frame follows the finger towards its edge alone. Any way that it has gone there hides it. */
function pushOut({ position, offset, travel, onHide }: PushOptions) {
  const towardsEdge = (dy: number) =>
    position === 'top' ? Math.max(-offset, Math.min(0, dy)) : Math.min(offset, Math.max(0, dy));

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

const slide = { duration: 300, easing: Easing.linear };

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: 20, right: 20, userSelect: 'none' },
});
