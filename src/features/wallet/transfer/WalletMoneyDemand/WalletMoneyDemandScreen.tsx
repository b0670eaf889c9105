import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { translate } from '#/i18n/translate';
import { toKurus } from '#/services/format/money';
import { dropPages, openAbove } from '#/services/navigation/navigationRef';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { KYCStatus, WalletType } from '../../data/walletEnums';
import { findWallet, refreshBalances, useGetWalletListQuery } from '../../data/walletList';
import { useCheckPersonalWalletQuery } from '../../data/walletTransfer';
import { isPayable } from '../../rules/moneyRequest';
import { showUnknownResult } from '../../result/showUnknownResult';
import { type TransferOutcome, useMoneyTransfer } from '../useMoneyTransfer';
import { useSignInFirst } from '../../useSignInFirst';
import { paidResult, refusedResult, unverifiedResult } from './demandResults';
import { WalletMoneyDemandView } from './WalletMoneyDemandView';

/** Pays somebody who has asked for money by a link. */
export function WalletMoneyDemandScreen() {
  const { navigation, params } = useScreen<'WalletMoneyDemand'>();
  const { phoneNumber, amount } = params;
  const { key: pageKey } = useRoute();
  const isFocused = useIsFocused();
  const isLoggedIn = useSignInFirst(navigation);
  const lookup = useCheckPersonalWalletQuery(phoneNumber, isLoggedIn);
  const { data: asker, isFetching } = lookup;
  const { data: wallets, isFetching: isPending } = useGetWalletListQuery(isLoggedIn);
  const [transfer, isSettled] = useMoneyTransfer();
  useVeil(isFetching || isPending);
  useHeader({ backIconSource: 'clear' });

  const hasLeft = useRef(false);
  const isMissing = isFocused && !isFetching && lookup.isSuccess && !asker?.exist;
  const leave = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    navigation.goBack();
    Toast.show({ text: translate('wallet.intra.summary.error') });
  });
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);

  const level = wallets?.kycLevel;
  /** The result takes this page's place, wherever the user is by then. */
  const replace = (open: () => void) => {
    open();
    dropPages(pageKey);
  };
  const show = (outcome: TransferOutcome) =>
    replace(() => {
      if (outcome.state === 'unknown') return showUnknownResult();
      openAbove(
        'WalletResult',
        outcome.state === 'done'
          ? paidResult(phoneNumber)
          : refusedResult(outcome.failure.error?.message),
      );
    });
  const approve = () => {
    if (level && level < KYCStatus.FundedAccount) {
      refreshBalances();
      return replace(() => openAbove('WalletResult', unverifiedResult()));
    }
    transfer({ amount, receiverWalletNumber: asker?.walletNumber }, show);
  };

  const wallet = findWallet(wallets, WalletType.Wallet);
  const hasNoWallet = wallets !== undefined && !wallet;
  const balance = hasNoWallet ? 0 : wallet?.totalBalance;
  const isCovered = balance === undefined || toKurus(Number(amount)) <= toKurus(balance);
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
      onPressApprove={isPayable(amount) && isCovered && isReady && !isSettled ? approve : undefined}
    />
  );
}
