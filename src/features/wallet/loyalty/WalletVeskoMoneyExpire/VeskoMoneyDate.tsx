import { StyleSheet, View } from 'react-native';

import { Body, CustomText } from '#/ui/Text/Text';

export const VeskoMoneyDate = ({ date, price }: { date: string; price: string }) => (
  <View style={styles.row}>
    <Body>{date}</Body>
    <CustomText typography="Subtitle1" weight="bold" color="brand-red">
      {`${price} VP`}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
