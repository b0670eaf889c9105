import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const motion = { duration: 250, easing: Easing.inOut(Easing.ease) };

/** Lets something grow to its height as it opens, and shrink as it closes. Closed, it need not be drawn at all. */
export function useUnfolding(isOpen: boolean, height: number) {
  const extent = useSharedValue(isOpen ? 1 : 0);
  const [isClosed, setIsClosed] = useState(!isOpen);
  if (isOpen && isClosed) setIsClosed(false);

  useEffect(() => {
    const end = () => setIsClosed(true);
    extent.set(
      withTiming(isOpen ? 1 : 0, motion, (isFinished) => {
        if (isFinished && !isOpen) scheduleOnRN(end);
      }),
    );
  }, [extent, isOpen]);

  const style = useAnimatedStyle(() => ({
    height: height * extent.get(),
    opacity: extent.get(),
  }));
  return { isDrawn: !isClosed, style };
}
