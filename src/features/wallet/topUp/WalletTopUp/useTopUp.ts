import { useRoute } from '@react-navigation/native';

import { uploadMoneyWalletEvent } from '#/features/checkout/paymentEvents';
import { translate } from '#/i18n/translate';
import { currentMerchant } from '#/services/channel/merchant';
import { dropPages, openAbove } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';

import {
  type BankStepAnswer,
  bankStepOf,
  type PayTopupBody,
  useWalletPayTopupMutation,
} from '../../data/bankCards';
import { lookBefore, paymentKinds } from '../../data/moneyMove';
import { lastKnownWallet } from '../../data/walletList';
import { type KnownOutcome, payments } from '../../result/payments';
import { confirmedBody } from '../../rules/topUp';
import { loadedResult, refusedResult } from './topUpResults';

interface TopUp {
  body: PayTopupBody;
  /** Of the preset, unless the amount was typed. */
  selectedAmountIndex?: number;
}

const pay = payments();

/** Loads the wallet from a card, by way of the bank's page, and says what has become of it. */
export function useTopUp(): (topUp: TopUp) => Promise<unknown> {
  const { key: form } = useRoute();
  const { mutateAsync: send } = useWalletPayTopupMutation();

  const start = async ({ body, selectedAmountIndex }: TopUp, isStillHere: () => boolean) => {
    const { total: amount, isStoredCard: isSelectedCard } = body.payByCc;
    const balance = lastKnownWallet()?.totalBalance;
    const before = await lookBefore();
    if (!isStillHere()) return;
    const payment = {
      before,
      isIt: paymentKinds.topUp(amount),
      isFromCard: true,
      accepts: (steps: BankStepAnswer | null) => !!steps?.length,
    };

    /** A refusal after the bank's page leads back to the filled form, one before it to where the form was opened. */
    const tell = (outcome: KnownOutcome, bankPage?: string) => {
      if (outcome.state === 'refused') {
        openAbove('WalletResult', refusedResult(outcome.failure.data?.message));
        return dropPages(bankPage ?? form);
      }
      const isPreset = selectedAmountIndex !== undefined;
      uploadMoneyWalletEvent(currentMerchant.read(), balance, isPreset, amount);
      openAbove('WalletResult', loadedResult({ amount, isSelectedCard, selectedAmountIndex }));
      dropPages(form, bankPage);
    };

    const askBank = (url: string, invoiceId: string) => {
      let isConfirmed = false;
      const confirm = () =>
        pay({
          ...payment,
          send: () => send(confirmedBody(body, invoiceId)),
          close: () => dropPages(form, bankPage),
          show: (outcome) => tell(outcome, bankPage),
        });
      const bankPage = openAbove('BankVerification', {
        title: translate('checkout.threed.secure'),
        slug: 'wallet-3d',
        url,
        onPaymentSuccess: async () => {
          // The bank's page says so in its way more than once.
          if (isConfirmed) return;
          isConfirmed = true;
          await behindVeil(confirm);
        },
      });
    };

    await pay({
      ...payment,
      send: () => send(body),
      close: () => dropPages(form),
      show: (outcome) => {
        const { base64, invoiceId } = bankStepOf('data' in outcome ? outcome.data : undefined);
        if (!base64) return tell(outcome);
        // Nothing has been taken yet: who has left has called it off.
        if (!isStillHere()) return;
        if (invoiceId) askBank(base64, invoiceId);
        else tell({ state: 'refused', failure: {} });
      },
    });
  };
  return (topUp) => behindVeil((isStillHere) => start(topUp, isStillHere));
}
