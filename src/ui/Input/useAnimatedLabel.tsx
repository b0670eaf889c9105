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
  /** Whether an icon stands at the field's end. */
  hasIcon: boolean;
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
  }));
  const size = useAnimatedStyle(() => ({
    fontSize: interpolate(height.get(), [0, 1], [16, 12]),
  }));

  return {
    isFloating,
    /** The resting label begins where the text does, right of whatever stands before it. */
    onChangePositionX: (x: number) => restingX.set(x - BORDER - INSET),
    renderAnimatedLabel: () =>
      options.label !== '' && (
        <Animated.View
          aria-hidden
          style={[styles.place, place, options.hasIcon && !isFloating && styles.besideIcon]}
        >
          <AnimatedText
            typography="Headline2I"
            numberOfLines={1}
            style={[styles.label, { color: options.labelColor }, size]}
          >
            {options.label}
          </AnimatedText>
          {/* Beside the label: a long one is cut, its star is not. */}
          {options.isRequired && (
            <AnimatedText
              typography="Headline2I"
              color={options.disabled ? 'BW-smoke' : 'red-chilipepper'}
              style={[styles.star, size]}
            >
              *
            </AnimatedText>
          )}
        </Animated.View>
      ),
  };
}

const AnimatedText = Animated.createAnimatedComponent(CustomText);

const BORDER = 1;
/** Beside the letters, where the label interrupts the border behind it. */
const INSET = 4;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 8,
    flexDirection: 'row',
    // Presses are for the field beneath.
    pointerEvents: 'none',
  },
  besideIcon: { right: 40 },
  label: { flexShrink: 1, paddingHorizontal: INSET, backgroundColor: 'white' },
  star: { paddingRight: INSET, backgroundColor: 'white' },
});
