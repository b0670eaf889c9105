import { StyleSheet, View } from 'react-native';

import type { UserProfile } from '#/features/auth/data/profile';
import { WalletType } from '#/features/wallet/data/walletEnums';
import { findWallet } from '#/features/wallet/data/walletList';
import type { WalletListResult } from '#/features/wallet/data/walletRecords';
import { useTranslate } from '#/i18n/translate';
import { formatNumber } from '#/services/format/money';
import { Caption, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useIsNarrow } from '#/ui/theme/useIsNarrow';

interface DescriptionProps {
  walletData?: WalletListResult | null;
  userProfile?: UserProfile;
}

/** The balances, or why it is worth having some. */
export function Description({ walletData, userProfile }: DescriptionProps) {
  const translate = useTranslate();
  // There the balances take two lines. What stands there before them does, too, or the page would move.
  const room = useIsNarrow() && styles.twoLines;
  const wallet = findWallet(walletData, WalletType.Wallet);
  const loyalty = findWallet(walletData, WalletType.VeskoMoney);

  if (!userProfile?.isWallet || !(wallet?.totalBalance || loyalty?.totalBalance)) {
    const text = userProfile?.isWallet ? 'descriptionEmpty' : 'descriptionNotActive';
    return <Caption style={room}>{translate(`split.vpWallet.${text}`)}</Caption>;
  }
  return (
    <View style={[styles.row, room]}>
      {wallet?.totalBalance !== undefined && (
        <BalanceDisplay balance={wallet.totalBalance} currencyCode={wallet.currencyCode} />
      )}
      <Separator />
      {loyalty?.totalBalance !== undefined && (
        <BalanceDisplay balance={loyalty.totalBalance} currencyCode={loyalty.currencyCode} />
      )}
    </View>
  );
}

const BalanceDisplay = ({ balance, currencyCode }: { balance: number; currencyCode?: string }) => (
  <Caption>
    {`${formatNumber(balance)} `}
    <CustomText weight="bold" color="brand-red">
      {currencyCode}
    </CustomText>
  </Caption>
);

const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  twoLines: { minHeight: 32 },
  line: { width: 1, height: 11, marginHorizontal: 5, backgroundColor: colors['BW-disable'] },
});
