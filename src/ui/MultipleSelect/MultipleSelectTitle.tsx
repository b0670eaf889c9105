import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useTranslate } from '#/i18n/translate';

import { CustomText } from '../Text/Text';
import { colors } from '../theme/colors';

interface MultipleSelectTitleProps {
  text: string;
  /** How many items are chosen. */
  count: number;
  disabled: boolean;
  testID: string;
}

/** It makes room for the number of chosen items, as the labels of fields do for their text. */
export function MultipleSelectTitle({ text, count, disabled, testID }: MultipleSelectTitleProps) {
  const translate = useTranslate();
  const rise = useSharedValue(count > 0 ? 1 : 0);
  const isRaised = count > 0;
  useEffect(() => {
    const motion = { duration: 250, easing: Easing.inOut(Easing.ease) };
    rise.set(withTiming(isRaised ? 1 : 0, motion));
  }, [rise, isRaised]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateY: -23 * rise.get() }] }));
  const size = useAnimatedStyle(() => ({ fontSize: interpolate(rise.get(), [0, 1], [18, 14]) }));
  const appearing = useAnimatedStyle(() => ({ opacity: rise.get() }));

  return (
    <View style={styles.room}>
      <Animated.View style={[styles.title, place]}>
        <AnimatedText
          typography="Subtitle1"
          color={disabled ? 'BW-disable' : 'BW-jet'}
          numberOfLines={1}
          testID={testID}
          style={[styles.text, size]}
        >
          {text}
        </AnimatedText>
      </Animated.View>
      <Animated.View style={appearing}>
        {isRaised && (
          <CustomText typography="Subtitle1" color={disabled ? 'BW-disable' : 'BW-stone'}>
            {translate('restaurantProduct.selected', { selected: count })}
          </CustomText>
        )}
      </Animated.View>
    </View>
  );
}

const AnimatedText = Animated.createAnimatedComponent(CustomText);

const styles = StyleSheet.create({
  room: { flex: 1, height: 24, justifyContent: 'center' },
  title: { position: 'absolute', top: 0, left: -4, right: 0, flexDirection: 'row' },
  // It covers the frame's line where it lies on it.
  text: {
    flexShrink: 1,
    lineHeight: 24,
    paddingHorizontal: 4,
    backgroundColor: colors['BW-white'],
  },
});
