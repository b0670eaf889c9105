import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { getRestaurantVPTextNew } from '#/features/discovery/rules/restaurantTexts';
import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Picture } from '#/ui/Picture/Picture';
import { colors } from '#/ui/theme/colors';

import type { StoreDetail } from '../data/storeDetail';
import { IMAGE_HEIGHT, useAnimation } from './useAnimation';

export interface RestaurantHeaderProps {
  restaurantDetail: StoreDetail;
  /** How far the page has been scrolled. */
  animationValue: Animated.AnimatedInterpolation<number>;
  insetTop: number;
  /** Nothing can be ordered, not even for later. */
  disabled: boolean;
  /** What stands below the picture. */
  bottomComponents: ReactNode;
}

/** The restaurant's picture with its badges. While people scroll, it gives way to the bar at the top. */
export function RestaurantHeader({
  restaurantDetail,
  animationValue,
  insetTop,
  disabled,
  bottomComponents,
}: RestaurantHeaderProps) {
  const translate = useTranslate();
  const [height, setHeight] = useState<number>();
  const { viewAnimatedStyle, imageAnimatedStyle, badgeAnimatedStyle, textAnimatedStyle } =
    useAnimation({ animationValue, height, insetTop });
  const { companyInfo, brandInfo, deliveryInfo, isPopular, isNewRestaurant, isQROrderAvailable } =
    restaurantDetail;
  const isGrey = disabled || deliveryInfo?.isCoordinateInCoverage === false;
  const vpText = getRestaurantVPTextNew(brandInfo?.veskoParamEarningsValue, isGrey);

  return (
    <View
      style={styles.window}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Animated.View style={viewAnimatedStyle}>
        <Animated.View style={[styles.image, imageAnimatedStyle]}>
          <Picture uri={companyInfo?.image} isGrey={isGrey} style={styles.picture} />
        </Animated.View>
        <Animated.View style={[styles.badges, badgeAnimatedStyle]}>
          {disabled && (
            <Badge variant="dark" icon="clock_circle" label={translate('restaurantCard.close')} />
          )}
          {isPopular && <Badge label={translate('restaurantCard.popular')} />}
          {isNewRestaurant && <Badge variant="success" label={translate('restaurantCard.new')} />}
          {vpText && <Badge label={vpText} />}
          {isQROrderAvailable && (
            <Badge variant="secondary" icon="qr" label={translate('restaurantCard.qr')} />
          )}
        </Animated.View>
        <Animated.View style={[styles.texts, textAnimatedStyle]}>{bottomComponents}</Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', backgroundColor: colors['BW-white'] },
  image: { height: IMAGE_HEIGHT, backgroundColor: colors['BW-lilia'] },
  picture: { flex: 1 },
  badges: {
    position: 'absolute',
    top: 0,
    left: 20,
    height: IMAGE_HEIGHT - 6,
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    gap: 6,
    pointerEvents: 'none',
  },
  texts: { backgroundColor: colors['BW-white'] },
});
