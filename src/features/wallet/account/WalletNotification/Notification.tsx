import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { Icon } from '#/ui/Icon/Icon';
import { Caption, Label } from '#/ui/Text/Text';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

interface NotificationProps {
  title: string;
  description?: string;
  date: string;
  /** It has been read. */
  isVisible?: boolean;
  isRadioShow: boolean;
  isRadioCheck: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

const motion = { duration: 1000 };

export function Notification({
  title,
  description,
  date,
  isVisible,
  isRadioShow,
  isRadioCheck,
  onPress,
  onLongPress,
}: NotificationProps) {
  const card = useAnimatedStyle(() => ({
    marginLeft: isRadioShow ? withSpring(10, motion) : 0,
  }));
  return (
    <Touchable
      hitSlop={0}
      onPress={onPress}
      onLongPress={onLongPress}
      accessibilityRole={isRadioShow ? 'checkbox' : 'button'}
      aria-checked={isRadioShow ? isRadioCheck : undefined}
      style={styles.row}
    >
      {isRadioShow && (
        <Animated.View entering={FadeIn.duration(motion.duration)}>
          <Icon source={isRadioCheck ? 'radio_check' : 'radio_off'} color="brand-red" />
        </Animated.View>
      )}
      <Animated.View style={[styles.card, card]}>
        <Icon source={isVisible ? 'bell_outline' : 'bell'} color="brand-red" />
        <View style={styles.texts}>
          <Label>{title}</Label>
          <Caption>{description}</Caption>
          <Caption>{date}</Caption>
        </View>
        <Icon source="alt_arrow_right_20" color="BW-jet" />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, ...frame },
  texts: { flex: 1, gap: 4 },
});
