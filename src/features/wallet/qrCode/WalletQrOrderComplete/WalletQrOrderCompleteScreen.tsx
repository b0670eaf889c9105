import { lacksWallet, useProfileQuery } from '#/features/auth/data/profile';
import { writeEndTime } from '#/features/auth/useCountdownTimer';
import { qrConfirmedEvent } from '#/features/checkout/paymentEvents';
import { offerWallet } from '#/features/walletActivation/offerWallet';
import { useGetMerchant } from '#/services/channel/merchant';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useScreen } from '#/ui/Screen/useScreen';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { isRecentSpendingOf } from '../../data/moneyMove';
import { latestOf, useLatestActivities } from '../../data/walletActivities';
import { refreshBalances } from '../../data/walletList';
import { WalletQrOrderComplateView } from './WalletQrOrderComplateView';

/** Where the message leads that the till sends once it has taken the user's code. */
export function WalletQrOrderCompleteScreen() {
  const { navigation, params } = useScreen<'WalletQrOrderComplete'>();
  const { amount, earnedVp } = params;
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn === true);
  useHeader({ isBack: false });

  useOnOpen(() => refreshBalances());

  // Anybody can write a link: only what the wallet has paid is called paid.
  const history = useLatestActivities();
  const isPaid = latestOf(history.data)?.some(isRecentSpendingOf(Number(amount)));
  useVeil(history.isLoading);

  useOnFocus(() => {
    // The code has been used: nobody shall offer it any longer.
    writeEndTime(StorageKeyEnum.QrCampaignTimer, Date.now());
    qrConfirmedEvent(merchant, amount, earnedVp, isLoggedIn);
  });

  return (
    <WalletQrOrderComplateView
      hasWallet={!lacksWallet(profile)}
      amount={isPaid ? Number(amount) : undefined}
      earnedVp={earnedVp === undefined ? undefined : Number(earnedVp)}
      onPressbackHome={() => navigation.navigate('Split')}
      onPressRegisterWallet={() => offerWallet({ title: 'wallet.qrcode.title' })}
      onPressAdvantage={() =>
        navigation.navigate('WalletOnboarding', {
          onCloseWalletOnbarding: () => navigation.goBack(),
        })
      }
    />
  );
}
