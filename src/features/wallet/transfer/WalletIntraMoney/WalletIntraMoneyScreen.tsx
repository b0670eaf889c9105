import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useForm } from '#/ui/Form/useForm';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';

import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { WalletType } from '../../data/walletEnums';
import { findWallet, useWalletsInfoMutation } from '../../data/walletsInfo';
import { useCheckPersonalWalletQuery } from '../../data/walletTransfer';
import {
  firstNumber,
  numberForForm,
  sendableAmount,
  type TransferForm,
  transferRules,
} from '../../rules/transfer';
import { clickSendMoneyContinueEvent, sendMoneyViewEvent } from '../transferEvents';
import { useNoWalletPopup } from '../useNoWalletPopup';
import { WalletIntraMoneyView } from './WalletIntraMoneyView';

/** How much money is to be sent, and to whom, unless a contact was chosen. */
export function WalletIntraMoneyScreen() {
  const { navigation, params } = useScreen<'WalletIntraMoney'>();
  const { selectedContact } = params;
  const isFocused = useIsFocused();
  const limits = useWalletAccountLimitQuery();
  const { mutate: askForWallets, isPending, data: wallets } = useWalletsInfoMutation();
  const receiver = useCheckPersonalWalletQuery(firstNumber(selectedContact), !!selectedContact);
  useVeil(isPending || receiver.isFetching);
  useNoWalletPopup(isFocused && !receiver.isFetching && receiver.isSuccess && !receiver.data.exist);

  const start = useEffectEvent(() => {
    askForWallets({});
    sendMoneyViewEvent();
  });
  useEffect(() => start(), []);

  const balance = findWallet(wallets?.data, WalletType.Wallet)?.totalBalance;
  const totalBalance = sendableAmount(balance, limits.data);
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

  if (selectedContact && !receiver.data?.exist) return null;
  return (
    <WalletIntraMoneyView
      selectedContact={selectedContact}
      totalBalance={totalBalance}
      intraForm={form}
      isLoading={limits.isLoading || isPending}
    />
  );
}
