import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';

import { getColorRange } from '../rules/getColorRange';
import { formatRate } from '../rules/restaurantTexts';

/** A restaurant's rating, in a colour that says how good it is. */
export function Scoring({ rate }: { rate: number }) {
  const color = getColorRange(rate);
  return (
    <View style={styles.row}>
      <Icon source="scoring" color={color} />
      <CustomText typography="Caption1" color={color}>
        {formatRate(rate)}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
