import { useForm } from '#/ui/Form/useForm';
import { useVeil } from '#/ui/Loading/veil';
import { retryMissing } from '#/ui/Query/retryMissing';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { WalletType } from '../../data/walletEnums';
import { findWallet, useGetWalletListQuery } from '../../data/walletList';
import {
  firstNumber,
  numberForForm,
  sendableAmount,
  type TransferForm,
  transferRules,
} from '../../rules/transfer';
import { clickSendMoneyContinueEvent, sendMoneyViewEvent } from '../transferEvents';
import { useReceiver } from '../useReceiver';
import { useSignInFirst } from '../../useSignInFirst';
import { WalletIntraMoneyView } from './WalletIntraMoneyView';

/** How much money is to be sent, and to whom, unless a contact was chosen. */
export function WalletIntraMoneyScreen() {
  const { navigation, params } = useScreen<'WalletIntraMoney'>();
  const { selectedContact } = params;
  const isLoggedIn = useSignInFirst();
  const limits = useWalletAccountLimitQuery();
  const wallets = useGetWalletListQuery(isLoggedIn);
  const receiver = useReceiver(firstNumber(selectedContact), { enabled: !!selectedContact });
  // Nothing may push the fields down once they can be pressed.
  useVeil(wallets.isFetching || limits.isLoading);

  useOnOpen(() => sendMoneyViewEvent());

  const balance = findWallet(wallets.data, WalletType.Wallet)?.totalBalance;
  const totalBalance = sendableAmount(balance, limits.data ?? {});
  const form = useForm<TransferForm>({
    initial: { amount: '0', phoneNumber: numberForForm(selectedContact) },
    rules: transferRules(totalBalance),
    onSubmit: ({ amount, phoneNumber }) => {
      clickSendMoneyContinueEvent();
      navigation.navigate('WalletIntraSummary', {
        values: { amount: Number(amount), phoneNumber },
      });
    },
  });

  // Without them every amount would seem too high, and every receiver unknown.
  const retry = retryMissing([wallets, receiver]);
  if (retry) return <FailedPage onRetry={retry} />;
  if (selectedContact && !receiver.data?.exist) return null;
  return (
    <WalletIntraMoneyView
      selectedContact={selectedContact}
      totalBalance={totalBalance}
      intraForm={form}
      isLoading={limits.isLoading || wallets.isFetching}
    />
  );
}
