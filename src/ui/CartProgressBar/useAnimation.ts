import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { type ColorName, colors } from '../theme/colors';

interface BarState {
  isSuccess: boolean;
  bgColor: ColorName;
  successBgColor: ColorName;
  progressPercent: number;
}

/** Lets the fill follow the progress, and hides it once it has filled the box. */
export function useAnimation({ isSuccess, bgColor, successBgColor, progressPercent }: BarState) {
  const fill = useSharedValue(0);

  useEffect(() => {
    fill.set(withTiming(progressPercent, { duration: 300 }));
  }, [fill, progressPercent]);

  const background = colors[isSuccess ? successBgColor : bgColor];
  const containerAnimatedStyle = useAnimatedStyle(() => ({ backgroundColor: background }));
  const progressBarAnimatedStyle = useAnimatedStyle(() => ({
    width: `${fill.get()}%`,
    opacity: fill.get() >= 100 ? 0 : 1,
  }));
  return { containerAnimatedStyle, progressBarAnimatedStyle };
}
