import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Animation } from '#/platform/Animation';
import type { AnimationHandle } from '#/platform/Animation.types';

import { animations } from '../Animation/animations';
import { colors } from '../theme/colors';
import { getSplashRef, setSplashRef } from './splashRef';

/** The app's moving start screen. Once it has faded it is gone for good. */
export function Splash() {
  const [isVisible, setIsVisible] = useState(true);
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const logo = useRef<AnimationHandle>(null);

  useEffect(() => {
    const end = () => setIsVisible(false);
    const stop = () => {
      // A fade that waits would go on beneath the new one's delay.
      cancelAnimation(opacity);
      const fadeOut = withTiming(0, { duration: 250 }, (isFinished) => {
        if (isFinished) scheduleOnRN(end);
      });
      opacity.set(withDelay(2000, fadeOut));
    };

    setSplashRef({ play: () => logo.current?.play(), stop });
    return () => setSplashRef(null);
  }, [opacity]);

  return (
    isVisible && (
      <Animated.View style={[styles.splash, fade]} testID="splash">
        <Animation ref={logo} source={animations.splash_logo} style={styles.logo} />
      </Animated.View>
    )
  );
}

Splash.play = () => getSplashRef()?.play();
Splash.stop = () => getSplashRef()?.stop();

const styles = StyleSheet.create({
  splash: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['brand-red'],
  },
  logo: { width: 150, height: 150 },
});
