import { useBasketQuery } from '#/features/basket/data/basket';
import { payableAmount } from '#/features/basket/rules/basketAmounts';
import { useWalletPaymentSettings } from '#/features/wallet/data/walletAccount';
import { useGetWalletListQuery } from '#/features/wallet/data/walletList';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { setItemToStorage } from '#/services/storage/storage';
import { SELECTED_CARD_KEY } from '#/services/storage/storageKeys';

import { type SavedCard, useSelectTempCreditCard } from './data/card';
import { paymentChoice, PaymentManagementEnum } from './data/paymentChoice';
import { PaymentMethodCode } from './data/paymentMethod';
import { changePaymentTypeEvent } from './paymentEvents';
import { getRemainingAmount } from './rules/amounts';
import { setSelectPaymentMethods } from './rules/cartRequest';
import {
  type Balance,
  checkBalance,
  chooseAtDoor,
  chooseCard,
  chooseTypedCard,
  type Funds,
  toggle3DSecure,
} from './rules/paymentChoice';

/** How the current channel's basket can be paid, what has been chosen, and the ways to choose something else. */
export function usePaymentMethod() {
  const merchant = useGetMerchant();
  const { salesChannelId } = useSalesChannelId();
  const { data: cart } = useBasketQuery({ channel: salesChannelId }, false);
  const { data: wallets } = useGetWalletListQuery();
  const { data: settings } = useWalletPaymentSettings();
  const choice = paymentChoice.useValue();
  const typedCard = useSelectTempCreditCard();
  const { config, card } = choice;
  const store = setSelectPaymentMethods(cart);

  const walletOf = (type: string) =>
    wallets?.results?.find(({ walletType }) => walletType === type);
  const wallet = walletOf(PaymentMethodCode.Wallet);
  const veskoMoney = walletOf(PaymentMethodCode.VeskoMoney);
  const basketAmount = Number(payableAmount(cart));
  const is3DForced = basketAmount > (settings?.threeDsPaymentLimit ?? Infinity);
  const funds: Funds = {
    amount: basketAmount,
    wallet: Number(wallet?.totalBalance),
    veskoMoney: Number(veskoMoney?.totalBalance),
    isPartialAllowed: store.selectPartialPayment !== undefined,
    is3DForced,
    salesChannelId,
  };
  const usable = (balance?: number) => (Number(balance) > basketAmount ? basketAmount : balance);

  const isCreditCardSelect = Boolean(
    (typedCard?.ccNo && config.isSelectTempCard) || card?.cardNumber,
  );
  const isBalanceChecked = Boolean(config.walletChecked || config.veskoMoneyChecked);
  const payingBalances = {
    walletChecked: Boolean(config.walletChecked && store.selectWallet),
    veskoMoneyChecked: Boolean(config.veskoMoneyChecked && store.selectVeskoMoney),
  };

  const check = (balance: Balance, isOn: boolean) =>
    paymentChoice.change((now) => checkBalance(now, balance, isOn, funds));

  return {
    walletBalance: wallet?.totalBalance,
    veskoMoneyBalance: veskoMoney?.totalBalance,
    walletCurrencyCode: wallet?.currencyCode,
    veskoCurrencyCode: veskoMoney?.currencyCode,
    senderWalletNumber: wallet?.number,
    /** NaN while there is no basket. */
    basketAmount,
    /** What the balances can pay of the basket. */
    walletAmount: usable(wallet?.totalBalance),
    veskoAmount: usable(veskoMoney?.totalBalance),
    /** Those that were chosen, and that the basket's restaurant takes: another one pays nothing. */
    payingBalances,
    remainingAmount: getRemainingAmount(
      basketAmount,
      payingBalances,
      wallet?.totalBalance,
      veskoMoney?.totalBalance,
    ),
    funds,
    is3DForced,
    isCreditCardSelect,
    isPartial: isCreditCardSelect && payingBalances.walletChecked,
    /** Nobody has chosen anything. What was chosen may still be none of the store's methods. */
    isEmpty:
      !isCreditCardSelect &&
      !isBalanceChecked &&
      config.paymentType === PaymentManagementEnum.empty,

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
