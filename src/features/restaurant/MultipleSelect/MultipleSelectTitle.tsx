/*
 * Draws the title of the multiple select and, once something is chosen, the number of chosen items
 * in its place. The count drives three animations that run together: the title moves up, its text
 * shrinks and the number fades in. When the count returns to zero they run backwards.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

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
  const isRaised = count > 0;
  // The header pads 12 above a title line of 24, so moving it up by 23 leaves it roughly centred
  // on the frame's top border.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isRaised ? -23 : 0, motion) }],
  }));
  const size = useAnimatedStyle(() => ({ fontSize: withTiming(isRaised ? 14 : 18, motion) }));
  // The number's text is removed as soon as nothing is chosen, so zero isn't shown while the
  // opacity runs down.
  const appearing = useAnimatedStyle(() => ({ opacity: withTiming(isRaised ? 1 : 0, motion) }));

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

const motion = { duration: 250, easing: Easing.inOut(Easing.ease) };

/**
 * Created once for the module: a component made during rendering would be a new type each time,
 * and React would mount the text anew.
 */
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
