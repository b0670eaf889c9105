import { StyleSheet, View } from 'react-native';

import { GLOW } from './glowLook';

/** The browser does it by itself, however busy the page is. */
export const Glow = ({ borderRadius }: { borderRadius: number }) => (
  <View style={[styles.glow, { borderRadius }]} />
);

const styles = StyleSheet.create({
  glow: {
    ...StyleSheet.absoluteFill,
    animationKeyframes: { from: { backgroundColor: GLOW.from }, to: { backgroundColor: GLOW.to } },
    animationDuration: `${GLOW.duration}ms`,
    animationTimingFunction: 'cubic-bezier(0.45, 0, 0.55, 1)',
    animationIterationCount: 'infinite',
  } as object,
});
