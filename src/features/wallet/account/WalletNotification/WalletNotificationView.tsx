import { FlatList, StyleSheet, View } from 'react-native';

import { BottomBar } from '#/ui/BottomBar/BottomBar';
import { useTranslate } from '#/i18n/translate';
import { parseDate } from '#/services/format/date';
import { Label } from '#/ui/Text/Text';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { WalletNotificationEntry } from '../../data/walletNotifications';
import { Notification } from './Notification';

interface WalletNotificationViewProps {
  isDelete: boolean;
  walletNotificationList: WalletNotificationEntry[];
  /** The ids of those to be deleted. */
  selectNotification: string[];
  onPressNotification: (id: string) => void;
  onLongPressNotification: (id: string) => void;
  onChangeSelectNotification: (id: string) => void;
  onPressSelectAll: () => void;
  onPressOver: () => void;
}

export function WalletNotificationView({
  isDelete,
  walletNotificationList,
  selectNotification,
  onPressNotification,
  onLongPressNotification,
  onChangeSelectNotification,
  onPressSelectAll,
  onPressOver,
}: WalletNotificationViewProps) {
  const t = useTranslate();
  const press = isDelete ? onChangeSelectNotification : onPressNotification;
  return (
    <View style={styles.page}>
      <FlatList
        data={walletNotificationList}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item: { id, title, description, createdAt, isViewed } }) => (
          <Notification
            title={title}
            description={description}
            date={(createdAt && parseDate(createdAt)) ?? ''}
            isVisible={isViewed}
            isRadioShow={isDelete}
            isRadioCheck={selectNotification.includes(id)}
            onPress={() => press(id)}
            onLongPress={() => onLongPressNotification(id)}
          />
        )}
      />
      {isDelete && (
        <BottomBar>
          <View style={styles.actions}>
            <Action
              text={t(selectNotification.length > 0 ? 'common.select.remove' : 'common.select.all')}
              onPress={onPressSelectAll}
            />
            <Action text={t('common.over')} onPress={onPressOver} />
          </View>
        </BottomBar>
      )}
    </View>
  );
}

export const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <Label color="brand-red">{text}</Label>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { gap: 12, padding: 16 },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
});
