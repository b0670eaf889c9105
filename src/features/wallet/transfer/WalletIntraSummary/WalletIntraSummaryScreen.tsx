import { useIsFocused } from '@react-navigation/native';

import { translate } from '#/i18n/translate';
import { openAbove } from '#/services/navigation/navigationRef';
import { useVeil } from '#/ui/Loading/veil';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useCheckPersonalWalletQuery } from '../../data/walletTransfer';
import { showUnknownResult } from '../../result/showUnknownResult';
import {
  clickSendMoneyApproveEvent,
  sendMoneyErrorEvent,
  transactionConfirmationViewEvent,
} from '../transferEvents';
import { type TransferOutcome, useMoneyTransfer } from '../useMoneyTransfer';
import { useNoWalletPopup } from '../useNoWalletPopup';
import { WalletIntraSummaryView } from './WalletIntraSummaryView';

/** Who gets how much. Each confirmation sends money once. */
export function WalletIntraSummaryScreen() {
  const { amount, phoneNumber } = useScreen<'WalletIntraSummary'>().params.values;
  const isFocused = useIsFocused();
  const lookup = useCheckPersonalWalletQuery(phoneNumber);
  const { data: receiver, isFetching } = lookup;
  const [transfer, isSettled] = useMoneyTransfer();
  useVeil(isFetching);
  useNoWalletPopup(isFocused && !isFetching && lookup.isSuccess && !receiver?.exist);

  useOnOpen(() =>
    transactionConfirmationViewEvent({
      page: 'WalletIntraSummary',
      moneyAmount: amount,
      type: 'Para Gönder',
      clickedButton: 'Onayla ve Gönder',
    }),
  );

  const show = (outcome: TransferOutcome) => {
    if (outcome.state === 'refused') {
      const message = outcome.failure.data?.message || translate('wallet.intra.somethingWentWrong');
      sendMoneyErrorEvent({ message });
      return openAbove('WalletIntraResult', { amount, phoneNumber, type: 'error', message });
    }
    if (outcome.state === 'unknown') return showUnknownResult();
    const message = outcome.data?.message || undefined;
    openAbove('WalletIntraResult', { amount, phoneNumber, type: 'success', message });
  };

  if (!receiver && lookup.isError) return <FailedPage onRetry={lookup.refetch} />;
  if (!receiver?.exist) return null;
  return (
    <WalletIntraSummaryView
      checkPersonalWalletData={receiver}
      amount={amount}
      phoneNumber={phoneNumber}
      isLocked={isSettled || isFetching}
      handleSubmit={() => {
        clickSendMoneyApproveEvent();
        transfer({ amount, receiverWalletNumber: receiver.walletNumber }, show);
      }}
    />
  );
}
