import { useEffect } from 'react';

import { CampaignAndCouponsFromPageEnums } from '#/features/campaigns/data/campaign';
import { ChatBot } from '#/features/support/ChatBot';
import { useProfileQuery } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';

import { KYCStatus } from '../../data/walletEnums';
import { levelOf, useGetWalletListQuery } from '../../data/walletList';
import { profilePageViewEvent, walletProfileItemClickEvent } from '../feesEvents';
import { WalletAccountView } from './WalletAccountView';

/** The wallet's own account: how far it is verified, and what belongs to it. */
export function WalletAccountScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletAccount'>();
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn);
  const { data: wallets, isLoading } = useGetWalletListQuery();
  const kycLevel = levelOf(wallets);
  useVeil(isLoading);

  useEffect(() => {
    if (kycLevel === undefined) return;
    profilePageViewEvent({ accountVerified: kycLevel >= KYCStatus.FundedAccount });
  }, [kycLevel]);

  const item = (title: string, iconName: string, open: () => void) => ({
    title,
    iconName,
    onPress: () => {
      open();
      walletProfileItemClickEvent({ clickedItem: title });
    },
  });

  return (
    <WalletAccountView
      profile={profile}
      kycLevel={kycLevel}
      isWalletsInfoPending={isLoading}
      menuItemList={[
        item(t('wallet.account.menu1'), 'card_transfer', () =>
          navigation.navigate('WalletTransactionFees', {}),
        ),
        item(t('wallet.account.menu3'), 'user_plus', () =>
          navigation.navigate('GenerateCodeScreen', {}),
        ),
        item(t('wallet.account.menu4'), 'ticket_menu', () =>
          navigation.navigate('CampaignsAndCoupons', {
            isCoupon: true,
            fromPage: CampaignAndCouponsFromPageEnums.WalletAccount,
          }),
        ),
        item(t('wallet.account.menu5'), 'dialog', () => ChatBot.show()),
      ]}
    />
  );
}
