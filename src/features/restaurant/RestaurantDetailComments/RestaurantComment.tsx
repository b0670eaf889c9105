/*
 * Draws one comment: the masked name with the stars, the date at the other end, and the text
 * beneath. The date is shown as it comes, without formatting.
 */
import { StyleSheet, View } from 'react-native';

import { Scoring } from '#/features/discovery/RestaurantCard/Scoring';
import { Body, Caption, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { maskName, type RestaurantCommentRecord } from './comments';

interface RestaurantCommentProps extends RestaurantCommentRecord {
  data: RestaurantCommentRecord[];
  /**
   * The place in data, needed only to leave the line off the last comment: of three, those at 0
   * and 1 have one beneath them.
   */
  index: number;
}

/**
 * The name passes through maskName before it is drawn, so the full one never reaches the screen
 * from here.
 */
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
        <Label>{maskName(name)}</Label>
        <Scoring rate={rate} />
      </View>
      <Caption color="BW-smoke">{date}</Caption>
    </View>
    <Body>{comment}</Body>
  </View>
);

const styles = StyleSheet.create({
  comment: { gap: 8, paddingVertical: 16 },
  line: { borderBottomWidth: 1, borderBottomColor: colors['BW-lilia'] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
});
