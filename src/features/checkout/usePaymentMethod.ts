import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import { basketOf } from '#/features/basket/data/basket';
import { useWalletPaymentSettings } from '#/features/wallet/data/walletAccount';
import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';
import { setItemToStorage } from '#/services/storage/storage';
import { SELECTED_CARD_KEY } from '#/services/storage/storageKeys';

import { type SavedCard, useSelectTempCreditCard } from './data/card';
import { paymentChoice } from './data/paymentChoice';
import type { ChosenPaymentMethod, StorePaymentMethod } from './data/paymentMethod';
import { changePaymentTypeEvent } from './paymentEvents';
import { amountsOf, fundsOf, payingBalances, walletFigures } from './rules/amounts';
import { setSelectPaymentMethods } from './rules/cartRequest';
import {
  type Balance,
  checkBalance,
  chooseAtDoor,
  chooseCard,
  chooseTypedCard,
  stateOf,
  toggle3DSecure,
} from './rules/paymentChoice';
import { limitAtDoor } from './rules/paymentGroups';
import { type PaymentObstacle, paymentObstacle } from './rules/paymentObstacle';
import { selectedMethods } from './rules/selectedMethods';

/** The current channel's basket, as the app has it now. */
const useBasket = () => useAnswer(basketOf(useSalesChannelId().salesChannelId));

/** What the store of the basket can be paid with. Nothing is known without a basket. */
export const usePaymentItems = (): StorePaymentMethod[] | undefined =>
  setSelectPaymentMethods(useBasket()).paymentItems;

/** What the order will be paid with, or nothing while nothing that its store takes is chosen. */
export function useSelectPaymentMethod(): ChosenPaymentMethod[] | undefined {
  const paymentItems = usePaymentItems();
  return selectedMethods(paymentChoice.useValue(), paymentItems);
}

/** Why the basket can't be paid as it stands: the order button waits, and the page says what is missing. */
export function usePaymentObstacle(): PaymentObstacle | undefined {
  const { funds } = usePaymentMethod();
  const methods = useSelectPaymentMethod();
  const profile = useProfile();
  const { data: settings } = useGetAppSettings();
  return paymentObstacle({
    funds,
    methods,
    lacksWallet: lacksWallet(profile),
    limitAtDoor: limitAtDoor(settings),
  });
}

/** How the current channel's basket can be paid, what has been chosen, and the ways to choose something else. */
export function usePaymentMethod() {
  const merchant = useGetMerchant();
  const { salesChannelId } = useSalesChannelId();
  const cart = useBasket();
  const { data: wallets } = useGetWalletListQuery();
  const { data: settings } = useWalletPaymentSettings();
  const choice = paymentChoice.useValue();
  const typedCard = useSelectTempCreditCard();

  const figures = walletFigures(wallets);
  const funds = { ...fundsOf(cart, figures, settings?.threeDsPaymentLimit), salesChannelId };
  const paying = payingBalances(choice.config, setSelectPaymentMethods(cart).paymentItems);
  const state = stateOf(choice, typedCard);

  const check = (balance: Balance, isOn: boolean) =>
    paymentChoice.change((now) => checkBalance(now, balance, isOn, funds));

  return {
    ...figures,
    ...amountsOf(funds, paying, figures),
    ...state,
    /** NaN while there is no basket. */
    basketAmount: funds.amount,
    isPartial: state.isCreditCardSelect && paying.walletChecked,
    payingBalances: paying,
    funds,

    onWalletChecked: (isOn: boolean) => {
      changePaymentTypeEvent(merchant, 'Wallet');
      check('walletChecked', isOn);
    },
    onVeskoMoneyChecked: (isOn: boolean) => {
      changePaymentTypeEvent(merchant, 'VP');
      check('veskoMoneyChecked', isOn);
    },
    onSelectCreditCard: (saved: SavedCard) => {
      setItemToStorage(SELECTED_CARD_KEY, String(saved.id));
      changePaymentTypeEvent(merchant, 'CC');
      paymentChoice.change((now) => chooseCard(now, saved, funds));
    },
    /** The one that was typed in and not saved. */
    onSelectTempCreditCard: () => {
      changePaymentTypeEvent(merchant, 'OnCC');
      if (typedCard) paymentChoice.change((now) => chooseTypedCard(now, typedCard));
    },
    onThreeDSecure: () => {
      changePaymentTypeEvent(merchant, 'Credit Cart');
      paymentChoice.change((now) => toggle3DSecure(now, typedCard, funds));
    },
    onDoorPaymentSelect: (code: string) => {
      changePaymentTypeEvent(merchant, code, true);
      paymentChoice.change((now) => chooseAtDoor(now, code));
    },
  };
}
