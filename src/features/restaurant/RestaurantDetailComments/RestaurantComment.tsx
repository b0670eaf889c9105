import { StyleSheet, View } from 'react-native';

import { Scoring } from '#/features/discovery/RestaurantCard/Scoring';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { maskName, type RestaurantCommentRecord } from './comments';

interface RestaurantCommentProps extends RestaurantCommentRecord {
  data: RestaurantCommentRecord[];
  index: number;
}

export const RestaurantComment = ({
  data,
  index,
  name,
  rate,
  comment,
  date,
}: RestaurantCommentProps) => (
  <View style={[styles.comment, index !== data.length - 1 && styles.line]}>
    <View style={styles.row}>
      <View style={styles.author}>
        <CustomText typography="Subtitle1" weight="bold" color="BW-jet">
          {maskName(name)}
        </CustomText>
        <Scoring rate={rate} />
      </View>
      <CustomText typography="Caption1" color="BW-smoke">
        {date}
      </CustomText>
    </View>
    <CustomText typography="Subtitle1" color="BW-stone">
      {comment}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  comment: { gap: 8, paddingVertical: 16 },
  line: { borderBottomWidth: 1, borderBottomColor: colors['BW-lilia'] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
});
