import { StyleSheet, View } from 'react-native';

import { balanceText } from '#/features/wallet/data/walletList';
import type { WalletListEntry } from '#/features/wallet/data/walletRecords';
import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';
import { Illustration } from '#/ui/Icon/Illustration';
import { Body, Label, Title } from '#/ui/Text/Text';
import { frame } from '#/ui/theme/frame';

interface DeleteAccountViewProps {
  loyalty?: WalletListEntry;
  wallet?: WalletListEntry;
  onCancel: () => void;
  onContinue: () => void;
}

export function DeleteAccountView({
  loyalty,
  wallet,
  onCancel,
  onContinue,
}: DeleteAccountViewProps) {
  const t = useTranslate();
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('deleteAccount.button.cancel'),
        onPress: onCancel,
        second: { text: t('deleteAccount.button.continue'), onPress: onContinue },
      }}
    >
      <View style={styles.picture}>
        <Illustration source="search_icon_bg" style={StyleSheet.absoluteFill} />
        {/* In browsers a view lies above a placed picture, and a bare icon doesn't. */}
        <View>
          <Icon source="danger_circle" />
        </View>
      </View>
      <Title textAlign="center">{t('deleteAccount.content.title')}</Title>
      <Body textAlign="center">{t('deleteAccount.content.description')}</Body>
      {loyalty && <ListItem icon="star" title={t('deleteAccount.listItem.vp')} entry={loyalty} />}
      {wallet && (
        <ListItem icon="veskopay" title={t('deleteAccount.listItem.vpWallet')} entry={wallet} />
      )}
    </FormPage>
  );
}

interface ListItemProps {
  icon: IconName;
  title: string;
  entry: WalletListEntry;
}

const ListItem = ({ icon, title, entry }: ListItemProps) => (
  <View style={styles.row}>
    <Icon source={icon} color="brand-red" />
    <Body color="BW-jet" style={styles.grow}>
      {title}
    </Body>
    <Label>{balanceText(entry)}</Label>
  </View>
);

const styles = StyleSheet.create({
  picture: {
    width: 118,
    height: 118,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    ...frame,
    padding: 16,
  },
  grow: { flex: 1 },
});
