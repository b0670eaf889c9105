import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Caption, CustomText, Label } from '#/ui/Text/Text';

import { formatCommentCount } from '../rules/restaurantTexts';
import type { RestaurantCardType } from './cardType';
import { Scoring } from './Scoring';

interface InformationProps {
  type: RestaurantCardType;
  brandName: string;
  /** The terms of delivery. */
  description?: string;
  /** How far somebody has to go who collects the order. */
  distance?: string;
  averagePoint?: number;
  totalComment?: number;
  isFutureOrder: boolean;
}

/** What a card says of its restaurant. */
export function Information({
  type,
  brandName,
  description,
  distance,
  averagePoint,
  totalComment,
  isFutureOrder,
}: InformationProps) {
  const rating =
    averagePoint || totalComment ? (
      <Row gap={4}>
        {averagePoint ? <Scoring rate={averagePoint} /> : null}
        {totalComment ? <Caption>{formatCommentCount(totalComment)}</Caption> : null}
      </Row>
    ) : null;
  const futureOrder = isFutureOrder && type === 'horizontal' && <FutureOrder />;

  return (
    <View style={[styles.block, type === 'horizontal' && styles.besidePicture]}>
      <View style={[styles.title, type === 'horizontal' && styles.besideHeart]}>
        <Label numberOfLines={1} style={styles.name}>
          {brandName}
        </Label>
        {type === 'vertical' && rating}
      </View>
      {description ? <Caption>{description}</Caption> : null}
      {type !== 'vertical' && rating}
      {distance ? (
        <View style={styles.distance}>
          <Icon source="location" color="BW-stone" size={16} />
          <Caption>{distance}</Caption>
          {futureOrder}
        </View>
      ) : (
        futureOrder
      )}
    </View>
  );
}

function FutureOrder() {
  const translate = useTranslate();
  return (
    <CustomText typography="Caption1" weight="bold" color="orange-2onestar">
      {translate('restaurantCard.deliveryTime')}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  block: { padding: 10, gap: 4 },
  besidePicture: { flex: 1, justifyContent: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  besideHeart: { paddingRight: 28 },
  name: { flex: 1 },
  distance: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 4 },
});
