import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { CartProgressBar, type CartProgressBarProps } from '#/ui/CartProgressBar/CartProgressBar';

interface ProgressBarWrapperProps extends CartProgressBarProps {
  /** The upper edge of the sheet with the basket's lines, and of the bar beneath it. */
  animatedPosition: SharedValue<number>;
  footerY: number;
  isSheetOpen: boolean;
}

const CLEARANCE = 44;

/** Rides on the bar, and on its sheet while that is open. */
export function ProgressBarWrapper({
  animatedPosition,
  footerY,
  isSheetOpen,
  ...progressBar
}: ProgressBarWrapperProps) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: (isSheetOpen ? animatedPosition.get() : footerY) - CLEARANCE }],
  }));
  return (
    <Animated.View style={[styles.place, place]}>
      <CartProgressBar {...progressBar} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 16, right: 16, zIndex: 1, pointerEvents: 'none' },
});
