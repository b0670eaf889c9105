import { useRoute } from '@react-navigation/native';

import { refreshBalances } from '../../data/walletList';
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
import { hasNoAnswer, walletFailure } from '../../data/walletCall';
import { WalletType } from '../../data/walletEnums';
import { findWallet, useWalletsInfoMutation } from '../../data/walletsInfo';
import { confirmedBody, hasGrownBy } from '../../rules/topUp';
import { showUnknownResult } from '../../result/showUnknownResult';
import { loadedResult, refusedResult } from './topUpResults';

export interface TopUp {
  body: PayTopupBody;
  /** Of the preset, unless the amount was typed. */
  selectedAmountIndex?: number;
}

type Outcome =
  | { state: 'loaded'; bankStep?: BankStepAnswer[number] }
  | { state: 'refused'; reason?: string }
  | { state: 'unknown' };

/** Whoever goes back while the money is on its way can open the form again, but not load a second time. */
const loadOnce = oneAtATime();

/** Loads the wallet from a card, by way of the bank's page, and says what has become of it. */
export function useTopUp(): (topUp: TopUp) => Promise<unknown> {
  const { key: form } = useRoute();
  const { mutateAsync: pay } = useWalletPayTopupMutation();
  const { mutateAsync: askForWallets } = useWalletsInfoMutation();

  const readBalance = () =>
    askForWallets({}).then(
      ({ data }) => findWallet(data, WalletType.Wallet)?.totalBalance,
      () => undefined,
    );

  /** Without an answer, the balance tells whether the money has come. */
  const send = async (body: PayTopupBody, before?: number): Promise<Outcome> => {
    try {
      const { data } = await pay(body);
      return { state: 'loaded', bankStep: bankStepOf(data) };
    } catch (error) {
      if (!hasNoAnswer(error)) {
        return { state: 'refused', reason: walletFailure(error).data?.message };
      }
      const isLoaded = hasGrownBy(body.payByCc.total, before, await readBalance());
      return { state: isLoaded ? 'loaded' : 'unknown' };
    }
  };

  /** A refusal after the bank's page leads back to the filled form, one before it to where the form was opened. */
  const show = (outcome: Outcome, topUp: TopUp, balance?: number, bankPage?: string) => {
    const { selectedAmountIndex, body } = topUp;
    if (outcome.state === 'refused') {
      openAbove('WalletResult', refusedResult(outcome.reason));
      return dropPages(bankPage ?? form);
    }
    // The checkout may lie beneath, and wait for this money.
    refreshBalances();
    if (outcome.state === 'unknown') {
      showUnknownResult();
    } else {
      const { total: amount, isStoredCard: isSelectedCard } = body.payByCc;
      const isPreset = selectedAmountIndex !== undefined;
      uploadMoneyWalletEvent(currentMerchant.read(), balance, isPreset, amount);
      openAbove('WalletResult', loadedResult({ amount, isSelectedCard, selectedAmountIndex }));
    }
    dropPages(form, bankPage);
  };

  const askBank = (url: string, invoiceId: string, topUp: TopUp, before?: number) => {
    const complete = async () => {
      const outcome = await send(confirmedBody(topUp.body, invoiceId), before);
      show(outcome, topUp, before, bankPage);
    };
    const bankPage = openAbove('BankVerification', {
      title: translate('checkout.threed.secure'),
      slug: 'wallet-3d',
      url,
      onPaymentSuccess: () => loadOnce(() => behindVeil(complete)),
    });
  };

  const start = async (topUp: TopUp) => {
    const before = await readBalance();
    const outcome = await send(topUp.body, before);
    const { base64, invoiceId } = (outcome.state === 'loaded' && outcome.bankStep) || {};
    if (!base64) return show(outcome, topUp, before);
    if (!invoiceId) return show({ state: 'refused' }, topUp, before);
    askBank(base64, invoiceId, topUp, before);
  };
  return (topUp) => loadOnce(() => behindVeil(() => start(topUp)));
}
