import { useEffect } from 'react';

import { useProfileQuery } from '#/features/auth/data/profile';
import { translate } from '#/i18n/translate';
import { shareText } from '#/platform/shareSheet';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { openWalletAnew } from '../../enterWallet';
import { requestLink } from '../../rules/moneyRequest';
import { moneyRequestViewEvent } from '../transferEvents';
import { WalletTransactionApprovalView } from './WalletTransactionApprovalView';

/** Shares a link by which somebody pays the user. */
export function WalletTransactionApprovalScreen() {
  const { amount = 0 } = useScreen<'WalletTransactionApproval'>().params;
  const { data: profile, isLoading, isError, refetch } = useProfileQuery(true);
  useVeil(isLoading);
  const phoneNumber = profile?.telephoneNumber;

  useEffect(() => {
    if (amount) moneyRequestViewEvent({ amount });
  }, [amount]);

  const [share, isSharing] = useOneAtATime(async (asker: string) => {
    const { target } = await shareText(requestLink(asker, amount)).catch(() => notShared);
    // Android takes a closed sheet for a shared text: only a named target tells that somebody has got the link.
    if (!target) return;
    Toast.show({ text: translate('wallet.request.share.success'), type: 'success' });
    openWalletAnew();
  });

  // The link names whom to pay.
  if (!profile && isError) return <FailedPage onRetry={refetch} />;
  return (
    <WalletTransactionApprovalView
      walletAmount={amount}
      refealCode={profile?.referralCode}
      onPressApprove={phoneNumber && !isSharing ? () => share(phoneNumber) : undefined}
      onPressGoHome={openWalletAnew}
    />
  );
}

const notShared = { target: undefined };
