import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { linePrice } from '#/services/format/money';
import { useAuthContext } from '#/services/session/auth.context';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Caption, CustomText, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { WalletType } from '../../data/walletEnums';
import { findWallet, useGetWalletListQuery } from '../../data/walletList';

/** What the user has to spend at the till. */
export function Wallet() {
  const t = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const { data: wallets } = useGetWalletListQuery(isLoggedIn);
  const money = findWallet(wallets, WalletType.Wallet);
  const loyalty = findWallet(wallets, WalletType.VeskoMoney);

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon source="veskopay" color="brand-red" />
        <View style={styles.grow}>
          <Label>{t('checkout.veskoPayText')}</Label>
          {money?.totalBalance !== undefined && (
            <Body color="BW-jet">{linePrice(money.totalBalance)}</Body>
          )}
        </View>
      </View>
      <View style={[styles.row, styles.loyalty]}>
        <Icon source="star" color="brand-red" size={16} />
        <Caption color="BW-jet" style={styles.grow}>
          {t('wallet.useVeskoPay')}
        </Caption>
        {loyalty?.totalBalance !== undefined && (
          <CustomText typography="Caption1" weight="bold" color="BW-jet">
            {linePrice(loyalty.totalBalance)}
          </CustomText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors['red-firetruck'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  loyalty: { padding: 12, borderRadius: 8, backgroundColor: colors['BW-white'] },
  grow: { flex: 1 },
});
