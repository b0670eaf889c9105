import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslate } from '#/i18n/translate';

import { Icon } from '../Icon/Icon';
import type { IconName } from '../Icon/icons';
import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { cartProgressBarStyles as styles } from './styles';
import { useAnimation } from './useAnimation';

export interface CartProgressBarProps {
  progress: number;
  progressMax?: number;
  /** A text or the key of one. */
  text?: string;
  icon?: IconName;
  color?: ColorName;
  bgColor?: ColorName;
  borderColor?: ColorName;
  progressBgColor?: ColorName;
  /** The look of a bar at its end. Such a bar is hidden, so that none of it shows. */
  successText?: string;
  successIcon?: IconName;
  successColor?: ColorName;
  successBorderColor?: ColorName;
  successBgColor?: ColorName;
}

/** How far something is on its way, such as a basket to its minimum amount. It goes away at the end. */
export function CartProgressBar({
  progress,
  progressMax = 100,
  text = '',
  icon = 'exclamation',
  color = 'orange-valencia-type',
  bgColor = 'orange-valencia-light',
  borderColor = 'orange-valencia-dark',
  progressBgColor = 'orange-valencia-dark',
  successBgColor = 'green-seafoam',
}: CartProgressBarProps) {
  const translate = useTranslate();
  const isReached = progress >= progressMax;
  const { containerAnimatedStyle, progressBarAnimatedStyle } = useAnimation({
    isSuccess: isReached,
    bgColor,
    successBgColor,
    progressPercent: progressMax > 0 ? progress / (progressMax / 100) : 100,
  });
  if (isReached) return null;

  return (
    <Animated.View
      style={[styles.box, { borderColor: colors[borderColor] }, containerAnimatedStyle]}
    >
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: colors[progressBgColor] },
          progressBarAnimatedStyle,
        ]}
      />
      <View style={styles.content}>
        <Icon source={icon} color={color} />
        <CustomText typography="Caption1" weight="medium" color={color} style={styles.label}>
          {translate(text)}
        </CustomText>
      </View>
    </Animated.View>
  );
}
