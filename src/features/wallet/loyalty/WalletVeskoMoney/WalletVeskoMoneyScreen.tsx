/*
 * Shows the loyalty wallet's balance with its latest activities. The sign-in state feeds
 * useOpeningWallet, and the wallet found there gives the number by which the activities are asked
 * for. A failed wallet replaces the page, while failed activities only add a retry to it. The page
 * view is reported when both the wallet and settled rows are there.
 */
import { useTranslate } from '#/i18n/translate';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { latestOf, useLatestActivitiesOf } from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import {
  walletVeskomoneyAllActivitiesClickEvent,
  walletVeskomoneyInfoClickEvent,
  walletVeskomoneyPageViewEvent,
} from '../loyaltyEvents';
import { showExplanation } from '../../showExplanation';
import { useOpeningWallet } from '../../useOpeningWallet';
import { useSignInFirst } from '../../useSignInFirst';
import { WalletVeskoMoneyView } from './WalletVeskoMoneyView';

/** What somebody's loyalty money is worth, and where it came from. */
export function WalletVeskoMoneyScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletVeskoMoney'>();
  const isLoggedIn = useSignInFirst();
  const { wallet, isPending, isError, ask } = useOpeningWallet(WalletType.VeskoMoney, isLoggedIn);
  const activities = useLatestActivitiesOf(WalletType.VeskoMoney, wallet?.number);
  const rows = latestOf(activities.data);
  // Nothing may push the page down once it can be pressed.
  useVeil(activities.isLoading);

  // Rows of an earlier visit are there before the balance is.
  const newRows = wallet && !activities.isFetching ? rows : undefined;
  // newRows falls back to undefined whenever the activities are fetched again, and the inner check
  // skips that change. An empty array is still reported, with false for having activities.
  useOnChange(newRows, () => {
    if (newRows) walletVeskomoneyPageViewEvent(wallet?.totalBalance, newRows.length > 0);
  });

  const explain = () => {
    walletVeskomoneyInfoClickEvent();
    showExplanation('32%', {
      title: t('wallet.veskomoney.info.title'),
      description: t('wallet.veskomoney.info.description'),
    });
  };
  useHeader({
    title: t('wallet.veskomoney.title'),
    themeColor: 'brand-red',
    actions: [
      {
        source: 'info_circle',
        accessibilityLabel: t('wallet.veskomoney.info.title'),
        size: 24,
        onPress: explain,
      },
    ],
  });

  // The wallet is asked for each time, the activities only if they failed too; otherwise
  // Promise.all gets a plain false, which it passes through.
  const askAgain = () => Promise.all([ask(), activities.isError && activities.refetch()]);
  // No answer is no balance of nothing.
  if (isError) return <FailedPage onRetry={askAgain} />;
  // A retry is offered only when there are no rows to show. Rows that are already there stay, even
  // if fetching them again has failed.
  return (
    <WalletVeskoMoneyView
      loyaltyInfo={wallet}
      isPendingWalletsInfo={isPending}
      walletActivities={rows}
      onRetryActivities={!rows && activities.isError ? activities.refetch : undefined}
      onPressAllActivities={() => {
        walletVeskomoneyAllActivitiesClickEvent();
        navigation.navigate('WalletVeskoMoneyActivities');
      }}
    />
  );
}
