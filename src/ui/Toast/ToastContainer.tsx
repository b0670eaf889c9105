import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, Platform, StyleSheet } from 'react-native';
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

  const [height, setHeight] = useState(SHORT_TOAST);
  const [presence] = useState(() => new Animated.Value(0));
  const [travel] = useState(() => new Animated.Value(0));
  const hiddenShift = direction * (height + offset);
  const slideIn = presence.interpolate({ inputRange: [0, 1], outputRange: [hiddenShift, 0] });

  const { panHandlers } = pushOut({ reach: direction * offset, travel, onHide });

  useEffect(() => {
    Animated.timing(presence, { ...slide, toValue: isVisible ? 1 : 0 }).start();
    Animated.timing(travel, { ...slide, toValue: 0 }).start();
  }, [isVisible, presence, travel]);

  return (
    <Animated.View
      {...panHandlers}
      {...(isPrivate && hiddenFromRecording)}
      aria-hidden={!isVisible}
      aria-live="polite"
      onLayout={({ nativeEvent }) => setHeight(Math.max(SHORT_TOAST, nativeEvent.layout.height))}
      style={[
        styles.frame,
        { [position]: offset, transform: [{ translateY: Animated.add(slideIn, travel) }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}

interface PushOptions {
  /** How far the toast follows: up is negative. */
  reach: number;
  travel: Animated.Value;
  onHide: () => void;
}

/** The frame follows the finger towards its edge alone. Any way that it has gone there hides it. */
function pushOut({ reach, travel, onHide }: PushOptions) {
  const towardsEdge = (dy: number) =>
    Math.max(Math.min(0, reach), Math.min(Math.max(0, reach), dy));
  const comeBack = () => Animated.timing(travel, { ...slide, toValue: 0, duration: 100 }).start();

  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => travel.setValue(towardsEdge(dy)),
    onPanResponderRelease: (_, { dy }) => {
      if (towardsEdge(dy) !== 0) onHide();
      else comeBack();
    },
    onPanResponderTerminate: comeBack,
  });
}

/** No toast slides less than this: a new one may be taller than the one that was measured. */
const SHORT_TOAST = 100;
const slide = { duration: 300, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };

const styles = StyleSheet.create({
  // Above an open sheet, which would hide what went wrong in it.
  frame: { position: 'absolute', zIndex: 1, left: 20, right: 20, userSelect: 'none' },
});
