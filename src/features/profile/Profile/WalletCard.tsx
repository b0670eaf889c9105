import { StyleSheet, View } from 'react-native';

import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import { WalletType } from '#/features/wallet/data/walletEnums';
import { findWallet, balanceText, useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { openWalletAnew } from '#/features/wallet/enterWallet';
import { NonActivatedWalletView } from '#/features/walletActivation/NonActivatedWalletView';
import { WalletFrame } from '#/features/walletActivation/WalletFrame';
import { useTranslate } from '#/i18n/translate';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { formatNumber } from '#/services/format/money';
import { useAuthContext } from '#/services/session/auth.context';
import { Icon } from '#/ui/Icon/Icon';
import { Body, CustomText, Heading, Label, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { goWalletEventForFirebase } from '../events';

/** The user's money, and the way into the wallet; or the offer to open one. */
export function WalletCard() {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const profile = useProfile();

  if (lacksWallet(profile)) {
    return (
      <WalletFrame>
        <NonActivatedWalletView />
      </WalletFrame>
    );
  }
  return (
    <Touchable
      style={styles.card}
      onPress={() => {
        goWalletEventForFirebase(merchant, t('profile.title'), isLoggedIn);
        openWalletAnew();
      }}
    >
      <ActivatedWalletView />
    </Touchable>
  );
}

function ActivatedWalletView() {
  const t = useTranslate();
  const { data: settings } = useGetAppSettings();
  const { data: wallets } = useGetWalletListQuery();
  const money = findWallet(wallets, WalletType.Wallet);
  const loyalty = findWallet(wallets, WalletType.VeskoMoney);
  const offer = settings?.wallet?.walletSpendToEarnTexts?.[0]?.spendToEarnText;

  return (
    <>
      <View style={styles.row}>
        <Icon source="veskopay" color="brand-red" />
        <Heading numberOfLines={1} style={styles.grow}>
          {t('checkout.veskoPayText')}
        </Heading>
        <Icon source="alt_arrow_right_20" />
      </View>
      <View style={styles.row}>
        <Title style={styles.grow}>
          {/* What nobody could ask for is not nothing. */}
          {wallets ? balanceText(money) : '-'}
        </Title>
        {!!offer && (
          <View style={styles.tag}>
            <CustomText
              typography="Caption1"
              weight="bold"
              color="BW-white"
              textAlign="center"
              numberOfLines={3}
            >
              {offer}
            </CustomText>
          </View>
        )}
      </View>
      <View style={[styles.row, styles.loyalty]}>
        <Icon source="star" color="brand-red" />
        <Body color="BW-jet" style={styles.grow}>
          {t('wallet.home.components.loyalty.title')}
        </Body>
        <Label>
          {loyalty?.totalBalance === undefined
            ? '-'
            : `${formatNumber(loyalty.totalBalance)} ${loyalty.currencyCode || 'VP'}`}
        </Label>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors['red-firetruck-dark'],
    backgroundColor: colors['red-firetruck'],
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  grow: { flex: 1 },
  tag: {
    flexShrink: 1,
    maxWidth: '50%',
    borderRadius: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: colors['brand-red'],
  },
  loyalty: { backgroundColor: colors['BW-white'] },
});
