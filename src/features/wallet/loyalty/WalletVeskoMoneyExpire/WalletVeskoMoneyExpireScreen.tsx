import { FlatList, StyleSheet } from 'react-native';

import { colors } from '#/ui/theme/colors';

import { VESKO_PARA_EXPIRE_DATA } from '../../data/loyaltyExpiry';
import { VeskoMoneyDate } from './VeskoMoneyDate';

export const WalletVeskoMoneyExpireScreen = () => (
  <FlatList
    data={VESKO_PARA_EXPIRE_DATA}
    keyExtractor={({ id }) => id}
    renderItem={({ item: { date, price } }) => <VeskoMoneyDate date={date} price={price} />}
    showsVerticalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  list: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
});
