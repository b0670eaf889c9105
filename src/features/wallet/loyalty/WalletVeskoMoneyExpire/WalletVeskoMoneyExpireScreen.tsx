import { FlatList, StyleSheet, View } from 'react-native';

import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { VESKO_PARA_EXPIRE_DATA } from '../../data/loyaltyExpiry';

export const WalletVeskoMoneyExpireScreen = () => (
  <FlatList
    data={VESKO_PARA_EXPIRE_DATA}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <VeskoMoneyDate {...item} />}
    showsVerticalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.content}
  />
);

const VeskoMoneyDate = ({ date, price }: { date: string; price: string }) => (
  <View style={styles.row}>
    <Body>{date}</Body>
    <Label color="brand-red">{`${price} VP`}</Label>
  </View>
);

const styles = StyleSheet.create({
  list: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
