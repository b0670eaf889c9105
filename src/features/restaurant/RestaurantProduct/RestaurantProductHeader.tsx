import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslate } from '#/i18n/translate';
import type { IconName } from '#/ui/Icon/icons';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { closeBy, RoundButton } from '../RoundButton/RoundButton';
import { HEADER_HEIGHT, PRODUCT_IMAGE_HEIGHT } from './productLayout';

interface RestaurantProductHeaderProps {
  closeIcon?: IconName;
  /** How far the page has been scrolled. */
  scrollAnimation: Animated.Value;
  onPressCloseButton?: () => void;
  onPressShareButton?: () => void;
}

/** Lies over the picture, and becomes a bar of its own while people scroll. */
export function RestaurantProductHeader({
  closeIcon = 'clear',
  scrollAnimation,
  onPressCloseButton,
  onPressShareButton,
}: RestaurantProductHeaderProps) {
  const translate = useTranslate();
  const { top } = useSafeAreaInsets();
  const height = HEADER_HEIGHT + top;
  const opacity = scrollAnimation.interpolate({
    // A very narrow window leaves no picture beneath the bar.
    inputRange: [0, Math.max(PRODUCT_IMAGE_HEIGHT - height, 1)],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={[styles.header, { height }]}>
      <Animated.View style={[styles.bar, { opacity }]}>
        <Label textAlign="center">{translate('basket.product.title')}</Label>
      </Animated.View>
      <View style={[styles.buttons, { top }]}>
        {onPressCloseButton && (
          <RoundButton source={closeIcon} hitSlop={closeBy} onPress={onPressCloseButton} />
        )}
        <View style={styles.filler} />
        {onPressShareButton && <RoundButton source="share" onPress={onPressShareButton} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  bar: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
    pointerEvents: 'none',
  },
  buttons: {
    position: 'absolute',
    left: 20,
    right: 20,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  filler: { flex: 1, pointerEvents: 'none' },
});
