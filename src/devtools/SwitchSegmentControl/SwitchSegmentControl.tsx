import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { CustomText } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import { styles } from './styles';

type Side = 'left' | 'right';

interface SwitchSegmentControlProps {
  /** The side that is active at first. */
  checked?: Side;
  disable?: boolean;
  leftText: string;
  rightText: string;
  leftIcon: IconName;
  rightIcon: IconName;
}

const spring = { mass: 1, damping: 15, stiffness: 100 };

/** A pill with two halves that keeps its choice to itself. */
export function SwitchSegmentControl({
  checked = 'left',
  disable = false,
  leftText,
  rightText,
  leftIcon,
  rightIcon,
}: SwitchSegmentControlProps) {
  const [active, setActive] = useState(checked);
  const [width, setWidth] = useState(0);
  const thumb = useSharedValue(0);

  useEffect(() => {
    thumb.set(withSpring(active === 'left' ? 6 : width / 2, spring));
  }, [thumb, active, width]);

  const thumbStyle = useAnimatedStyle(() => ({ transform: [{ translateX: thumb.get() }] }));
  const half = (side: Side, icon: IconName, text: string) => {
    const color = side === active ? 'BW-white' : 'red-chilipepper';
    return (
      <Touchable
        disabled={disable}
        onPress={() => setActive(side)}
        accessibilityRole="tab"
        aria-selected={side === active}
        style={styles.half}
      >
        <Icon source={icon} color={color} />
        <CustomText typography="Caption1" weight="bold" color={color}>
          {text}
        </CustomText>
      </Touchable>
    );
  };

  return (
    <View
      style={styles.pill}
      testID="switchSegmentControlComp"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.thumb, thumbStyle]} />
      <View style={styles.halves} accessibilityRole="tablist">
        {half('left', leftIcon, leftText)}
        {half('right', rightIcon, rightText)}
      </View>
    </View>
  );
}
