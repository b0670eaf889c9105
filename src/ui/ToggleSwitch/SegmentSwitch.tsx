/*
 * Turns presses and sideways drags into requests to onToggle, while the owner's `checked` decides
 * where the thumb rests. The measured width sets that place, the drag's limits and the half asked
 * for at its end.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue } from 'react-native-reanimated';

import { requestedByDrag } from './requestedByDrag';
import { SegmentControl } from './SegmentControl';
import { useStyles } from './styles';
import { thumbRest, type ToggleSwitchProps } from './toggleSwitchKinds';
import { useThumb } from './useThumb';

/** Two halves to press, and a thumb to drag between them. */
export function SegmentSwitch({ checked = false, onToggle, ...halves }: ToggleSwitchProps) {
  const styles = useStyles('segmentControl');
  const [width, setWidth] = useState(0);
  const rest = thumbRest('segmentControl', checked, width);
  const { target, thumbStyle } = useThumb(rest);

  // A browser ends a drag with a click on the half beneath, which is no press.
  const isDragged = useSharedValue(false);
  const press = (half: boolean) => () => {
    if (!isDragged.get()) onToggle?.(half);
  };

  // Eight points sideways start the drag; eight up or down end the attempt, which leaves vertical
  // scrolling free.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-8, 8])
    .failOffsetY([-8, 8])
    .onStart(() => isDragged.set(true))
    .onUpdate(({ translationX }) => {
      // With a width of 300 the ends are 6 and 144: from rest at 6, a move of 200 gives 206 and is
      // held at 144.
      const leftEnd = thumbRest('segmentControl', false, width);
      const rightEnd = thumbRest('segmentControl', true, width);
      target.set(Math.min(Math.max(rest + translationX, leftEnd), rightEnd));
    })
    .onEnd(({ translationX, x }) => {
      onToggle?.(requestedByDrag({ distance: translationX, end: x, width }));
    })
    .onFinalize(() => {
      target.set(rest);
      // The flag falls in a later task, since the browser's click comes after the drag. Cleared at
      // once, it would let that click through as a press.
      setTimeout(() => isDragged.set(false));
    });

  return (
    <GestureDetector gesture={drag}>
      <View
        style={styles.container}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.thumb, thumbStyle]} />
        <SegmentControl
          {...halves}
          leftOnPress={press(false)}
          rightOnPress={press(true)}
          checked={checked}
          styles={styles}
        />
      </View>
    </GestureDetector>
  );
}
