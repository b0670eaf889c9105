import { translate } from '#/i18n/translate';
import { toKurus } from '#/services/format/money';
import { dropPages, navigationRef, openAbove } from '#/services/navigation/navigationRef';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { KYCStatus, WalletType } from '../../data/walletEnums';
import { findWallet, refreshBalances, useGetWalletListQuery } from '../../data/walletList';
import { isPayable } from '../../rules/moneyRequest';
import type { KnownOutcome } from '../../result/payments';
import { WalletOwnersPage } from '../../WalletOwnersPage';
import { useMoneyTransfer } from '../useMoneyTransfer';
import { useReceiver } from '../useReceiver';
import { paidResult, refusedResult, unverifiedResult } from './demandResults';
import { WalletMoneyDemandView } from './WalletMoneyDemandView';

/** Pays somebody who has asked for money by a link. */
export function WalletMoneyDemandScreen() {
  useHeader({ backIconSource: 'clear' });
  return (
    <WalletOwnersPage>
      <MoneyDemand />
    </WalletOwnersPage>
  );
}

function MoneyDemand() {
  const { params } = useScreen<'WalletMoneyDemand'>();
  const { phoneNumber, amount } = params;
  const lookup = useReceiver(phoneNumber, { onMissing: leave });
  const { data: asker, isFetching } = lookup;
  const { data: wallets, isFetching: isPending } = useGetWalletListQuery();
  const transfer = useMoneyTransfer();
  useVeil(isPending);

  /** Wherever this request is open by now, and nothing else: another one may have taken its place. */
  const close = () => {
    const isOpen = (page: Partial<typeof params> = {}) =>
      page.phoneNumber === phoneNumber && page.amount === amount;
    const routes = navigationRef.getRootState()?.routes ?? [];
    const pages = routes.filter((one) => one.name === 'WalletMoneyDemand' && isOpen(one.params));
    dropPages(...pages.map(({ key }) => key));
  };
  const show = (outcome: KnownOutcome) => {
    const isPaid = outcome.state === 'done';
    const result = isPaid ? paidResult(params) : refusedResult(outcome.failure.error?.message);
    openAbove('WalletResult', result);
    close();
  };
  const isVerified = !wallets?.kycLevel || wallets.kycLevel >= KYCStatus.FundedAccount;
  const approve = () => {
    if (isVerified) {
      return transfer({ amount, receiverWalletNumber: asker?.walletNumber, close, show });
    }
    refreshBalances();
    openAbove('WalletResult', unverifiedResult());
    close();
  };

  const balance = findWallet(wallets, WalletType.Wallet)?.totalBalance;
  // Who isn't verified reads that first: more money would not help.
  const isCovered =
    !isVerified || balance === undefined || toKurus(Number(amount)) <= toKurus(balance);
  const isReady = !!asker?.walletNumber && !isFetching && !isPending;
  if (!asker && lookup.isError) return <FailedPage onRetry={lookup.refetch} />;
  return (
    <WalletMoneyDemandView
      walletDemandInfo={{
        phoneNumber,
        amount,
        name: [asker?.firstName, asker?.lastName].filter(Boolean).join(' '),
        accountNumber: asker?.walletNumber ?? '',
      }}
      walletBalance={balance}
      isCovered={isCovered || isPending}
      onPressApprove={isPayable(amount) && isCovered && isReady ? approve : undefined}
    />
  );
}

function leave(goBack: () => void): void {
  goBack();
  Toast.show({ text: translate('wallet.intra.summary.error') });
}
