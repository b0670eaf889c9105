import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { hiddenFromRecording } from '#/platform/sessionRecording';

import { setPush } from './ToastArea';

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
  const { height: window } = useSafeAreaFrame();
  const offset = position === 'top' ? insets.top + 12 : bottomOffset;
  const direction = position === 'top' ? -1 : 1;

  const [height, setHeight] = useState(SHORT_TOAST);
  const [presence] = useState(() => new Animated.Value(0));
  const [travel] = useState(() => new Animated.Value(0));
  const hiddenShift = direction * (height + offset);
  const slideIn = presence.interpolate({ inputRange: [0, 1], outputRange: [hiddenShift, 0] });

  const endPush = useEffectEvent(onHide);
  useEffect(() => {
    if (!isVisible) return;
    const reach = direction * offset;
    // It follows the finger towards its edge alone. Any way that it has gone there hides it.
    const towardsEdge = (dy: number) =>
      Math.max(Math.min(0, reach), Math.min(Math.max(0, reach), dy));
    const comeBack = () => Animated.timing(travel, { ...slide, toValue: 0, duration: 100 }).start();
    setPush({
      isOn: (y) => {
        const fromEdge = position === 'top' ? y : window - y;
        return fromEdge >= offset && fromEdge <= offset + height;
      },
      follow: (dy) => travel.setValue(towardsEdge(dy)),
      release: (dy) => (towardsEdge(dy) === 0 ? comeBack() : endPush()),
      comeBack,
    });
    return () => setPush(null);
  }, [isVisible, position, direction, offset, height, window, travel]);

  useEffect(() => {
    Animated.timing(presence, { ...slide, toValue: isVisible ? 1 : 0 }).start();
    Animated.timing(travel, { ...slide, toValue: 0 }).start();
  }, [isVisible, presence, travel]);

  return (
    <Animated.View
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

/** No toast slides less than this: a new one may be taller than the one that was measured. */
const SHORT_TOAST = 100;
const slide = { duration: 300, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };

const styles = StyleSheet.create({
  // Above an open sheet, which would hide what went wrong in it.
  frame: { position: 'absolute', zIndex: 1, left: 20, right: 20, pointerEvents: 'none' },
});
