import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Animation } from '#/platform/Animation';
import type { AnimationHandle } from '#/platform/Animation.types';

import { animations } from '../Animation/animations';
import { colors } from '../theme/colors';
import { getSplashRef, setSplashRef } from './splashRef';

/** The app's moving start screen. Once it has faded it is gone for good. */
export function Splash() {
  const [isVisible, setIsVisible] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));
  const logo = useRef<AnimationHandle>(null);

  useEffect(() => {
    const fadeOut = {
      toValue: 0,
      delay: 2000,
      duration: 250,
      useNativeDriver: Platform.OS !== 'web',
    };
    const stop = () =>
      Animated.timing(opacity, fadeOut).start(({ finished }) => {
        if (finished) setIsVisible(false);
      });

    setSplashRef({ play: () => logo.current?.play(), stop });
    return () => setSplashRef(null);
  }, [opacity]);

  return (
    isVisible && (
      <Animated.View style={[styles.splash, { opacity }]} testID="splash">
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
