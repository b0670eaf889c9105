import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Animation } from '#/platform/Animation';
import type { AnimationHandle } from '#/platform/Animation.types';

import { animations } from '../Animation/animations';
import { colors } from '../theme/colors';
import { hostHolder } from '../overlayHosts';

interface SplashHandle {
  play: () => void;
  stop: () => void;
}

const { get: getSplashRef, set: setSplashRef } = hostHolder<SplashHandle>();

/** The app's moving start screen. Once it has faded it is gone for good. */
export function Splash() {
  const [isVisible, setIsVisible] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));
  const logo = useRef<AnimationHandle>(null);

  useEffect(() => {
    let waiting: ReturnType<typeof setTimeout>;
    const fade = () =>
      Animated.timing(opacity, FADE).start(({ finished }) => {
        if (finished) setIsVisible(false);
      });
    const stop = () => {
      clearTimeout(waiting);
      waiting = setTimeout(fade, 2000);
    };

    setSplashRef({ play: () => logo.current?.play(), stop });
    return () => {
      clearTimeout(waiting);
      setSplashRef(null);
    };
  }, [opacity]);

  return (
    isVisible && (
      <Animated.View style={[styles.splash, { opacity }]} testID="splash">
        <Animation ref={logo} source={animations.splash_logo} style={styles.logo} />
      </Animated.View>
    )
  );
}

const FADE = { toValue: 0, duration: 250, useNativeDriver: Platform.OS !== 'web' };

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
