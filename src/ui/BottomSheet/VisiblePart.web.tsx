import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/**
 * The body is as high as the sheet can get. Wheels and keys scroll it at any height, so it must end where the
 * window does, or its last rows stay out of reach.
 */
export function VisiblePart({ children }: PropsWithChildren) {
  const sheet = useBottomSheetInternal(true);
  const end = useAnimatedStyle(() => {
    const top = sheet?.animatedPosition.get() ?? 0;
    const highestTop = sheet?.animatedDetentsState.get().highestDetentPosition ?? top;
    return { marginBottom: Math.max(0, top - highestTop) };
  });

  return <Animated.View style={[{ flex: 1 }, end]}>{children}</Animated.View>;
}
