import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Badge } from '#/ui/Badge/Badge';
import { Picture } from '#/ui/Picture/Picture';
import { colors } from '#/ui/theme/colors';

import type { RestaurantCardType } from './cardType';

interface BrandProps {
  type: RestaurantCardType;
  uri?: string;
  /** Closed: the picture loses its colours, and nothing else matters about the restaurant. */
  disabled: boolean;
  isPopular?: boolean;
  isNewRestaurant?: boolean;
  isQROrderAvailable?: boolean;
  vpText?: string;
  isFutureOrder: boolean;
}

/** A restaurant's picture with what has to be said at once. */
export function Brand({
  type,
  uri,
  disabled,
  isPopular,
  isNewRestaurant,
  isQROrderAvailable,
  vpText,
  isFutureOrder,
}: BrandProps) {
  const translate = useTranslate();
  return (
    <View style={type === 'horizontal' ? styles.side : styles.top}>
      <Picture uri={uri} isGrey={disabled} style={styles.picture} />
      <View style={[styles.badges, type === 'horizontal' && styles.badgesOnSide]}>
        {disabled && (
          <Badge variant="dark" icon="clock_circle" label={translate('restaurantCard.close')} />
        )}
        {isPopular && !disabled && <Badge label={translate('restaurantCard.popular')} />}
        {isNewRestaurant && !disabled && (
          <Badge variant="success" label={translate('restaurantCard.new')} />
        )}
        {vpText && <Badge label={vpText} />}
        {isQROrderAvailable && !disabled && (
          <Badge variant="secondary" icon="qr" label={translate('restaurantCard.qr')} />
        )}
      </View>
      {isFutureOrder && type !== 'horizontal' && (
        <View style={styles.note}>
          <Badge variant="warning" label={translate('restaurantCard.deliveryTime')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { height: 119, backgroundColor: colors['BW-lilia'] },
  side: {
    width: 110,
    minHeight: 82,
    alignSelf: 'stretch',
    backgroundColor: colors['BW-lilia'],
  },
  picture: { ...StyleSheet.absoluteFill },
  badges: { position: 'absolute', top: 6, left: 6, gap: 6, alignItems: 'flex-start' },
  // As many as the low picture holds, then a second column.
  badgesOnSide: { top: 4, gap: 2, maxHeight: 78, flexWrap: 'wrap' },
  // Away from a tall column of badges.
  note: { position: 'absolute', right: 6, bottom: 8, left: 6, alignItems: 'flex-end' },
});
