import type { PropsWithChildren } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Glow } from './Glow';

interface SkeletonProps extends PropsWithChildren {
  isLoading: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

/** Holds the place of its children, softly glowing, while they load. */
export function Skeleton({
  isLoading,
  width,
  height,
  borderRadius = 4,
  style,
  children,
}: SkeletonProps) {
  if (!isLoading) return children;
  return (
    <View style={[styles.box, { width, height }, style]} aria-hidden>
      <Glow borderRadius={borderRadius} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
