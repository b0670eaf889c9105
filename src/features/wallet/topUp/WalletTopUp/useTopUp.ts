import { useRoute } from '@react-navigation/native';

import { uploadMoneyWalletEvent } from '#/features/checkout/paymentEvents';
import { translate } from '#/i18n/translate';
import { currentMerchant } from '#/services/channel/merchant';
import { dropPages, openAbove } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';

import {
  type BankStepAnswer,
  bankStepOf,
  type PayTopupBody,
  useWalletPayTopupMutation,
} from '../../data/bankCards';
import { lookBefore, type MoneyOutcome, moveMoney } from '../../data/moneyMove';
import { refreshBalances } from '../../data/walletList';
import type { WalletListEntry } from '../../data/walletRecords';
import { showUnknownResult } from '../../result/showUnknownResult';
import { confirmedBody } from '../../rules/topUp';
import { loadedResult, refusedResult } from './topUpResults';

export interface TopUp {
  body: PayTopupBody;
  /** Of the preset, unless the amount was typed. */
  selectedAmountIndex?: number;
}

type Outcome = MoneyOutcome<BankStepAnswer>;

/** Whoever goes back while the money is on its way can open the form again, but not load a second time. */
const loadOnce = oneAtATime();

/** Loads the wallet from a card, by way of the bank's page, and says what has become of it. */
export function useTopUp(): (topUp: TopUp) => Promise<unknown> {
  const { key: form } = useRoute();
  const { mutateAsync: pay } = useWalletPayTopupMutation();

  const send = (body: PayTopupBody, before?: WalletListEntry) =>
    moveMoney({ send: () => pay(body), before, change: body.payByCc.total });

  /** A refusal after the bank's page leads back to the filled form, one before it to where the form was opened. */
  const show = (outcome: Outcome, topUp: TopUp, before?: WalletListEntry, bankPage?: string) => {
    const { selectedAmountIndex, body } = topUp;
    if (outcome.state === 'refused') {
      openAbove('WalletResult', refusedResult(outcome.failure.data?.message));
      return dropPages(bankPage ?? form);
    }
    // The checkout may lie beneath, and wait for this money.
    refreshBalances();
    if (outcome.state === 'unknown') {
      showUnknownResult();
    } else {
      const { total: amount, isStoredCard: isSelectedCard } = body.payByCc;
      const isPreset = selectedAmountIndex !== undefined;
      uploadMoneyWalletEvent(currentMerchant.read(), before?.totalBalance, isPreset, amount);
      openAbove('WalletResult', loadedResult({ amount, isSelectedCard, selectedAmountIndex }));
    }
    dropPages(form, bankPage);
  };

  const askBank = (url: string, invoiceId: string, topUp: TopUp, before?: WalletListEntry) => {
    const complete = async () => {
      const outcome = await send(confirmedBody(topUp.body, invoiceId), before);
      if (outcome) show(outcome, topUp, before, bankPage);
    };
    const bankPage = openAbove('BankVerification', {
      title: translate('checkout.threed.secure'),
      slug: 'wallet-3d',
      url,
      onPaymentSuccess: () => loadOnce(() => behindVeil(complete)),
    });
  };

  const start = async (topUp: TopUp, isStillHere: () => boolean) => {
    const before = await lookBefore();
    if (!isStillHere()) return;
    await loadOnce(async () => {
      const outcome = await send(topUp.body, before);
      if (!outcome) return;
      const { base64, invoiceId } = bankStepOf('data' in outcome ? outcome.data : undefined);
      if (!base64) return show(outcome, topUp, before);
      // Nothing has been taken yet: who has left has called it off.
      if (!isStillHere()) return;
      if (invoiceId) askBank(base64, invoiceId, topUp, before);
      else show({ state: 'refused', failure: {} }, topUp, before);
    });
  };
  return (topUp) => behindVeil((isStillHere) => start(topUp, isStillHere));
}
