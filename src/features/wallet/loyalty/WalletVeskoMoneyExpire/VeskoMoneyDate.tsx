import { StyleSheet, View } from 'react-native';

import { Body, Label } from '#/ui/Text/Text';

export const VeskoMoneyDate = ({ date, price }: { date: string; price: string }) => (
  <View style={styles.row}>
    <Body>{date}</Body>
    <Label color="brand-red">{`${price} VP`}</Label>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
