import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { lacksWallet, useProfileQuery } from '#/features/auth/data/profile';
import { WalletOfferPage } from '#/features/walletActivation/WalletOfferPage';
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
import { useCheckPersonalWalletQuery } from '../../data/walletTransfer';
import { isPayable } from '../../rules/moneyRequest';
import type { KnownOutcome } from '../../result/payments';
import type { WalletRoutes } from '../../routes';
import { useMoneyTransfer } from '../useMoneyTransfer';
import { useSignInFirst } from '../../useSignInFirst';
import { paidResult, refusedResult, unverifiedResult } from './demandResults';
import { WalletMoneyDemandView } from './WalletMoneyDemandView';

/** Pays somebody who has asked for money by a link. Guests sign in first, and who has no wallet gets one first. */
export function WalletMoneyDemandScreen() {
  const { navigation } = useScreen<'WalletMoneyDemand'>();
  const isLoggedIn = useSignInFirst(navigation);
  const { data: profile } = useProfileQuery(isLoggedIn);
  useHeader({ backIconSource: 'clear' });
  if (!isLoggedIn) return null;
  return lacksWallet(profile) ? <WalletOfferPage /> : <MoneyDemand />;
}

function MoneyDemand() {
  const { navigation, params } = useScreen<'WalletMoneyDemand'>();
  const { phoneNumber, amount } = params;
  const { key: page } = useRoute();
  const isFocused = useIsFocused();
  const lookup = useCheckPersonalWalletQuery(phoneNumber);
  const { data: asker, isFetching } = lookup;
  const { data: wallets, isFetching: isPending } = useGetWalletListQuery();
  const transfer = useMoneyTransfer();
  useVeil(isFetching || isPending);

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

  /** Another request may have come by now, and has taken this one's place. */
  const close = () => {
    const shown = navigationRef.getRootState()?.routes.find(({ key }) => key === page)?.params;
    const now = shown as WalletRoutes['WalletMoneyDemand'] | undefined;
    if (now?.phoneNumber === phoneNumber && now.amount === amount) dropPages(page);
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
