import { useRoute } from '@react-navigation/native';

import { translate } from '#/i18n/translate';
import {
  dropPages,
  dropRoutes,
  navigationRef,
  openAbove,
} from '#/services/navigation/navigationRef';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { WalletTransferAnswer } from '../../data/walletTransfer';
import type { KnownOutcome } from '../../result/payments';
import {
  clickSendMoneyApproveEvent,
  sendMoneyErrorEvent,
  transactionConfirmationViewEvent,
} from '../transferEvents';
import { useMoneyTransfer } from '../useMoneyTransfer';
import { useReceiver } from '../useReceiver';
import { WalletIntraSummaryView } from './WalletIntraSummaryView';

/** Who gets how much. Each confirmation sends money once. */
export function WalletIntraSummaryScreen() {
  const { amount, phoneNumber } = useScreen<'WalletIntraSummary'>().params.values;
  const { key: page } = useRoute();
  const lookup = useReceiver(phoneNumber);
  const { data: receiver, isFetching } = lookup;
  const transfer = useMoneyTransfer();

  useOnOpen(() =>
    transactionConfirmationViewEvent({
      page: 'WalletIntraSummary',
      moneyAmount: amount,
      type: 'Para Gönder',
      clickedButton: 'Onayla ve Gönder',
    }),
  );

  const close = () => closeTransfer(page);
  const show = (outcome: KnownOutcome<WalletTransferAnswer>) => {
    if (outcome.state === 'refused') {
      const message = outcome.failure.data?.message || translate('wallet.intra.somethingWentWrong');
      sendMoneyErrorEvent({ message });
      return openAbove('WalletIntraResult', { amount, phoneNumber, type: 'error', message });
    }
    const message = outcome.data?.message || undefined;
    openAbove('WalletIntraResult', { amount, phoneNumber, type: 'success', message });
    close();
  };

  if (!receiver && lookup.isError) return <FailedPage onRetry={lookup.refetch} />;
  if (!receiver?.exist) return null;
  return (
    <WalletIntraSummaryView
      checkPersonalWalletData={receiver}
      amount={amount}
      phoneNumber={phoneNumber}
      isLocked={isFetching}
      handleSubmit={() => {
        clickSendMoneyApproveEvent();
        transfer({ amount, receiverWalletNumber: receiver.walletNumber, close, show });
      }}
    />
  );
}

const PAGES = ['WalletIntraContact', 'WalletIntraMoney', 'WalletIntraSummary'];

/**
 * Closes a confirmation, and all that has led to it. Who has gone back to the form meanwhile keeps it, but no confirmation
 * that was opened since: one press there would send the money again.
 */
function closeTransfer(confirmation: string): void {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const end = routes.findIndex(({ key }) => key === confirmation);
  const pages = routes.slice(0, end + 1).filter(({ name }) => PAGES.includes(name));
  dropPages(...pages.map(({ key }) => key));
  dropRoutes('WalletIntraSummary');
}
