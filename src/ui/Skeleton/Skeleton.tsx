import { type PropsWithChildren, useEffect } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface SkeletonProps extends PropsWithChildren {
  isLoading: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

const PASS_MS = 1500;

/** Holds the place of its children, softly glowing, while they load. */
export function Skeleton({
  isLoading,
  width,
  height,
  borderRadius = 4,
  style,
  children,
}: SkeletonProps) {
  const glow = useSharedValue(0);

  useEffect(() => {
    glow.set(0);
    if (isLoading) glow.set(withRepeat(withTiming(1, { duration: PASS_MS }), -1));
  }, [isLoading, glow]);

  const glowing = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(glow.get(), [0, 1], ['#E1E9EE', '#F2F8FC']),
  }));

  if (!isLoading) return children;
  return (
    <View style={[styles.box, { width, height }, style]} aria-hidden>
      <Animated.View style={[styles.layer, { borderRadius }, glowing]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  layer: { width: '100%', height: '100%' },
});
