import { useState } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Caption, CustomText, type CustomTextProps } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import { commonStyles as styles } from './styles';

/** A text that is higher than this, with its toggle, is cut. */
const HIGHEST = 65;

/** What was chosen for a product: a line for each group. Many lines are cut until the user wants them all. */
export function Description({ description = '' }: { description?: string }) {
  const lines = description.split('\n');
  const [isLong, setIsLong] = useState(lines.length > 1);
  const [isOpen, setIsOpen] = useState(false);
  if (!description) return null;

  const isCut = isLong && !isOpen;
  const toggle = <Toggle isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />;
  return (
    <View>
      {/* On phones the whole card is one button: who listens to it can't press the toggle, and hears all. */}
      <Lines
        lines={isCut ? lines.slice(0, 2) : lines}
        numberOfLines={isCut ? 2 : undefined}
        accessibilityLabel={lines.join(', ')}
      />
      {isLong && toggle}
      <View
        aria-hidden
        onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > HIGHEST)}
        style={styles.measured}
      >
        <Lines lines={lines} />
        {toggle}
      </View>
    </View>
  );
}

const Lines = ({ lines, ...text }: CustomTextProps & { lines: string[] }) => (
  <Caption {...text}>
    {lines.map((line, index) => {
      const end = line.indexOf(': ');
      const group = end < 0 ? line : line.slice(0, end);
      return (
        <CustomText key={index}>
          {index > 0 && '\n'}
          <CustomText weight="bold">{group}</CustomText>
          {end >= 0 && line.slice(group ? end : end + 2)}
        </CustomText>
      );
    })}
  </Caption>
);

function Toggle({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const turned = useAnimatedStyle(() => ({
    transform: [
      { rotate: withTiming(isOpen ? '180deg' : '0deg', { duration: 200, easing: Easing.linear }) },
    ],
  }));
  return (
    <Touchable onPress={onPress} style={styles.toggle}>
      <CustomText typography="Caption1" weight="medium" color={themeColor}>
        {translate(isOpen ? 'basket.product.showLess' : 'basket.product.showMore')}
      </CustomText>
      <Animated.View style={turned}>
        <Icon source="chevron_down" color={themeColor} size={16} />
      </Animated.View>
    </Touchable>
  );
}
