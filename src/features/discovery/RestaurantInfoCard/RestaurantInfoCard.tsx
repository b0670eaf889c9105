import { StyleSheet, View } from 'react-native';

import { useGetMerchant } from '#/services/channel/merchant';
import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { Row } from '#/ui/Row/Row';
import { Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { Scoring } from '../RestaurantCard/Scoring';
import { getRestaurantDistance } from '../rules/restaurantTexts';

interface Props {
  imageUrl?: string;
  name?: string;
  /** Two lines of the caller's own. */
  description?: string;
  information?: string;
  /** In metres. Only people who collect their order see it. */
  distance?: number | string;
  rate?: number;
  onPress?: () => void;
}

/** The restaurant of a basket or an order. */
export function RestaurantInfoCard({
  imageUrl,
  name,
  description,
  information,
  distance,
  rate = 0,
  onPress,
}: Props) {
  const merchant = useGetMerchant();
  const way = getRestaurantDistance(distance, merchant);
  const card = (
    <>
      <Picture uri={imageUrl} fit="contain" standIn="noImage" style={styles.picture} />
      <View style={styles.texts}>
        <Row gap={4}>
          <Label style={styles.text}>{name}</Label>
          {onPress && <Icon source="alt_arrow_right" color="BW-jet" size={16} />}
        </Row>
        {description ? <Line text={description} /> : null}
        {information ? (
          <Row gap={4}>
            <Line text={information} />
            {rate !== 0 && <Scoring rate={rate} />}
          </Row>
        ) : null}
        {way && (
          <Row gap={4}>
            <Icon source="location" color="BW-stone" size={16} />
            <Line text={way} />
            {rate > 0 && <Scoring rate={rate} />}
          </Row>
        )}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.card}>{card}</View>;
  return (
    <Touchable onPress={onPress} style={styles.card}>
      {card}
    </Touchable>
  );
}

const Line = ({ text }: { text: string }) => <Caption style={styles.text}>{text}</Caption>;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: {
    width: 48,
    height: 48,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors['BW-lilia'],
  },
  texts: { flex: 1, gap: 2 },
  text: { flexShrink: 1 },
});
