import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useProfileQuery } from '#/features/auth/data/profile';
import { WalletType } from '#/features/wallet/data/walletEnums';
import { findWallet, useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { enterWallet } from '#/features/wallet/enterWallet';
import { offerWallet } from '#/features/walletActivation/offerWallet';
import { useTranslate } from '#/i18n/translate';
import { setAnalyticsUserProperties } from '#/platform/eventAnalytics';
import { Icon } from '#/ui/Icon/Icon';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useOnReturn } from '#/ui/Screen/useOnReturn';
import { CustomText, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { shadow } from '#/ui/theme/shadow';
import { Touchable } from '#/ui/Touchable/Touchable';

import { splitScreenQRClickEvent, splitWalletClickEvent } from '../splitEvents';
import { Description } from './Description';

interface VpWalletCardProps {
  /** The page has been pulled down. */
  isRefreshing: boolean;
}

/** What a signed-in user has to spend, and the code to pay or be known with. */
export function VpWalletCard({ isRefreshing }: VpWalletCardProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { data: profile } = useProfileQuery(true);
  const isWallet = profile?.isWallet === true;
  const { data: wallets, refetch } = useGetWalletListQuery(isWallet);

  useWhen(isRefreshing, () => {
    if (isWallet) void refetch({ cancelRefetch: false });
  });

  useOnReturn(() => {
    if (!isWallet) return;
    const wallet = findWallet(wallets, WalletType.Wallet);
    setAnalyticsUserProperties({ veskopay_count: String(wallet?.totalBalance ?? '') });
    void refetch({ cancelRefetch: false });
  });

  const openWallet = () => {
    splitWalletClickEvent(true, isWallet);
    if (isWallet) enterWallet();
    else offerWallet();
  };
  const openQrCode = () => {
    splitScreenQRClickEvent(true, isWallet);
    navigation.navigate('WalletQrCode', { isQrCodeScanner: false });
  };

  return (
    <View style={styles.row}>
      <Touchable
        activeOpacity={isWallet ? 1 : undefined}
        onPress={openWallet}
        style={[styles.tile, styles.wallet]}
      >
        <Icon source="veskopay" color="brand-red" size={32} />
        <View style={styles.texts}>
          <Heading numberOfLines={2}>{translate('split.vpWallet.title')}</Heading>
          <Description walletData={wallets} userProfile={profile} />
        </View>
      </Touchable>
      <Touchable onPress={openQrCode} style={[styles.tile, styles.qr]}>
        <Icon source="qr_generate_home" size={32} />
        <View>
          <Heading>{translate('restaurantCard.qr')}</Heading>
          <CustomText typography="Caption1" weight="bold" color="BW-jet">
            {translate('restaurantCard.qr.code')}
          </CustomText>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginHorizontal: 16, marginTop: 8, marginBottom: 16 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
    ...shadow,
  },
  wallet: { flex: 1 },
  qr: { width: 90, paddingHorizontal: 8 },
  texts: { flex: 1, gap: 2 },
});
