import { FlatList, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';

import { AddressCard } from '../AddressCard/AddressCard';
import type { UserAddress } from '../data/userAddress';

interface MyAddressesViewProps {
  data: UserAddress[];
  /** The places outside, and not those with a door. */
  isComeOut: boolean;
  onPressAddress: (address: UserAddress) => void;
  onPressEditButton: (address: UserAddress) => void;
  onPressAddAddressButton: () => void;
}

export function MyAddressesView({
  data,
  isComeOut,
  onPressAddress,
  onPressEditButton,
  onPressAddAddressButton,
}: MyAddressesViewProps) {
  const translate = useTranslate();
  const kind = isComeOut ? 'outside' : 'home';
  return (
    <View style={styles.page}>
      <FlatList
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <AddressCard
            {...item}
            onPressAddress={() => onPressAddress(item)}
            onPressEditButton={() => onPressEditButton(item)}
          />
        )}
        ListEmptyComponent={
          <EmptyPage
            icon={{ source: isComeOut ? 'sunrise' : 'home_empty' }}
            title={translate(`addressEmpty.${kind}.title`)}
            description={translate(`addressEmpty.${kind}.description`)}
          />
        }
        contentContainerStyle={data.length > 0 ? styles.list : styles.empty}
      />
      <MainButton text={translate('header.address.addAddress')} onPress={onPressAddAddressButton} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { gap: 12, padding: 16 },
  empty: { flexGrow: 1 },
});
