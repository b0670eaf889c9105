import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { CustomText } from '../Text/Text';

interface LabelOptions {
  text: string;
  label: string;
  isFocused: boolean;
  isRequired: boolean;
  disabled: boolean;
  labelColor: string;
}

/**
 * The label of a field. It lies in the box like a placeholder, and rises onto the border while the field has
 * the focus or a text.
 */
export function useAnimatedLabel(options: LabelOptions) {
  const isFloating = options.isFocused || options.text !== '';
  const height = useSharedValue(isFloating ? 1 : 0);
  const restingX = useSharedValue(0);

  useEffect(() => {
    height.set(withTiming(isFloating ? 1 : 0, { duration: 200, easing: Easing.ease }));
  }, [height, isFloating]);

  const place = useAnimatedStyle(() => ({
    top: interpolate(height.get(), [0, 1], [11, -14]),
    left: interpolate(height.get(), [0, 1], [restingX.get(), 12]),
    fontSize: interpolate(height.get(), [0, 1], [16, 12]),
  }));

  return {
    isFloating,
    /** The resting label begins where the text does, right of whatever stands before it. */
    onChangePositionX: (x: number) => restingX.set(x),
    renderAnimatedLabel: () =>
      options.label !== '' && (
        <AnimatedText
          typography="Headline2I"
          aria-hidden
          style={[styles.label, { color: options.labelColor }, place]}
        >
          {`${options.label} `}
          {options.isRequired && (
            <CustomText color={options.disabled ? 'BW-smoke' : 'red-chilipepper'}>*</CustomText>
          )}
        </AnimatedText>
      ),
  };
}

const AnimatedText = Animated.createAnimatedComponent(CustomText);

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    paddingHorizontal: 4,
    backgroundColor: 'white',
    // Presses are for the field beneath.
    pointerEvents: 'none',
  },
});
