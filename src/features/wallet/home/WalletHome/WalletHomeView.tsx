/*
 * Lays out the wallet's home from its props alone and keeps no state. The two balance cards share
 * the pending and unknown flags, so they wait or give up together, while the activities and the
 * verification card appear only when their data calls for them. Each press goes back to the caller
 * through a handler.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { colors } from '#/ui/theme/colors';

import { KYCStatus, WalletType } from '../../data/walletEnums';
import type { WalletListEntry, WalletTransaction } from '../../data/walletRecords';
import { WalletActivities } from '../../activities/WalletActivities/WalletActivities';
import { WalletInfo } from '../../WalletInfo';
import { LoyaltyInfo } from './LoyaltyInfo';
import { VerifyAccount } from './VerifyAccount';
import { WalletCampaignCard } from './WalletCampaignCard';

interface WalletHomeViewProps {
  /** Absent while nobody knows it. */
  kycStatus?: KYCStatus;
  /**
   * Absent until the wallet is found in the list; the currency is then absent too, as it is read
   * from here.
   */
  walletInfo?: WalletListEntry;
  loyaltyInfo?: WalletListEntry;
  /**
   * True while the balances are still awaited; the caller never sets it together with isUnknown.
   */
  isPendingWalletsInfo: boolean;
  /** Nobody could say what is in the wallets now. */
  isUnknown: boolean;
  /**
   * Undefined leaves the whole section out, whereas an empty array still renders it, so the two
   * must not be swapped for each other.
   */
  walletActivities?: WalletTransaction[];
  /** The rows are of before money has moved: asks again. */
  onRetryActivities?: () => void;
  handleOnTopUpPress: () => void;
  handleIntraPress: () => void;
  onPressVeskoMoney: () => void;
  onPressAllCampaigns: () => void;
}

export function WalletHomeView({
  kycStatus,
  walletInfo,
  loyaltyInfo,
  isPendingWalletsInfo,
  isUnknown,
  walletActivities,
  onRetryActivities,
  handleOnTopUpPress,
  handleIntraPress,
  onPressVeskoMoney,
  onPressAllCampaigns,
}: WalletHomeViewProps) {
  const translate = useTranslate();
  // The verification card needs a known level below FundedAccount. The test against undefined,
  // instead of a plain truth test, keeps an unknown level apart from a numeric zero.
  return (
    <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
      <View style={styles.band} />
      <View style={styles.top}>
        {kycStatus !== undefined && kycStatus < KYCStatus.FundedAccount && (
          <VerifyAccount kycStatus={kycStatus} />
        )}
        <WalletInfo
          title={translate('wallet.home.components.wallet.title')}
          walletInfo={walletInfo}
          currency={walletInfo?.currencyCode}
          isPendingWalletsInfo={isPendingWalletsInfo}
          isUnknown={isUnknown}
          topUpText={translate('wallet.home.components.wallet.topUp')}
          onTopUpPress={handleOnTopUpPress}
          intreaText={translate('wallet.home.components.wallet.intra')}
          onIntraPress={handleIntraPress}
        />
        <LoyaltyInfo
          loyalty={loyaltyInfo}
          isPending={isPendingWalletsInfo}
          isUnknown={isUnknown}
          onPress={onPressVeskoMoney}
        />
      </View>
      {walletActivities && (
        <WalletActivities
          title={translate('wallet.home.components.walletActivities.title')}
          walletActivities={walletActivities}
          walletType={WalletType.Wallet}
          onRetry={onRetryActivities}
        />
      )}
      <View style={styles.last}>
        <WalletCampaignCard onPressAll={onPressAllCampaigns} />
      </View>
    </ScrollView>
  );
}

/**
 * The band is positioned absolutely and comes first in the scroll view, so it takes no room, the
 * cards are drawn over it, and it scrolls away with them. Its 140 points reach behind the first
 * card, which starts at the padding of 16.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 140,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: colors['brand-red'],
  },
  top: { gap: 12, padding: 16 },
  last: { marginTop: 8 },
});
