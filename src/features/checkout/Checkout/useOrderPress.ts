import { fullstoryInfoLog } from '#/analytics/fullstory';
import { insiderCustomAttributeLastPurchasedBrand } from '#/analytics/insider';
import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import { fetchSavedAddresses } from '#/features/address/data/myAddresses';
import { savedAddresses } from '#/features/address/data/userAddress';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { useProfile } from '#/features/auth/data/profile';
import { fetchBasket, isBasketAnswered } from '#/features/basket/data/basket';
import type { Cart } from '#/features/basket/data/cart';
import { payableAmount } from '#/features/basket/rules/basketAmounts';
import { walletList } from '#/features/wallet/data/walletList';
import { useTranslate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { fetchAnswer, isCurrent } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { handleInvalidAddress, isReadyForOrders } from '../addressPopups';
import { createOrderClickEvent } from '../checkoutEvents';
import { agreementState } from '../data/agreement';
import { PaymentErrorMessageEnum } from '../data/addOrder';
import { readPaidCard } from '../data/networkMoney';
import { isPaymentInDoubt, runOneOrder } from '../data/orderLock';
import { useAddOrderNoteMutation } from '../data/orderNote';
import { paymentChoice, readPaymentConfig } from '../data/paymentChoice';
import { PaymentMethodCode } from '../data/paymentMethod';
import { isOrderInDoubt, mayStillBePlaced } from '../data/sentOrders';
import { lateOrderCheck, lookForOrder } from '../orderInDoubt';
import { balanceShares, fundsOf, walletFigures } from '../rules/amounts';
import { obstacleOfTime } from '../rules/deliveryTimes';
import { failureText } from '../rules/failureText';
import { useDeliverToNewAddress, useDeliveryAddress } from '../useDeliveryAddress';
import { isSameCard } from '../rules/paymentChoice';
import { forgetPassedTime } from '../useDeliveryTime';
import { usePayment } from '../usePayment';
import { usePaymentMethod, useSelectPaymentMethod } from '../usePaymentMethod';
import { askToOrderAnew } from './askToOrderAnew';

/** How long people wait for the saved addresses, in milliseconds. Without an answer they order all the same. */
const ADDRESSES_PATIENCE = 5000;

/**
 * How long they wait for an earlier order in doubt and for balances beside a card, in milliseconds. Without an answer they
 * are asked before they order anew, and read that the balances can't be had.
 */
const MONEY_PATIENCE = 10_000;

/** What the order button does: orders, or says why not yet. Without a way to pay nobody can press it. */
export function useOrderPress(cart: Cart | undefined, isBasketCurrent: boolean): () => void {
  const t = useTranslate();
  const { navigation } = useScreen<'Checkout'>();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId } = useSalesChannelId();
  const profile = useProfile();
  const { currentPosition } = useCurrentPosition();
  const { hasSaved, selected } = useDeliveryAddress();
  const onPressNavigate = useDeliverToNewAddress();
  const { mutate: saveNote } = useAddOrderNoteMutation();
  const { funds, payingBalances } = usePaymentMethod();
  const methods = (useSelectPaymentMethod() ?? []).map(({ code }) => code);
  const isMixed = methods.length > 1 && methods.includes(PaymentMethodCode.CreditCardOnline);
  const onPayment = usePayment(cart);

  /** Returns what helps people out where their address is missing or can't be delivered to. */
  function mendAddress(): (() => void) | undefined {
    if (merchant !== MerchantEnum.Delivery) return undefined;
    if (!hasSaved) return createAddress;
    if (!selected) return () => showAddressChooser({ isCheckoutScreen: true, onPressNavigate });
    if (isReadyForOrders(selected)) return undefined;
    return () => {
      fullstoryInfoLog('HandleInvalidAddress sürecine girdi.');
      handleInvalidAddress(selected);
    };
  }

  function createAddress() {
    fullstoryInfoLog('Create Address sayfasına yönlendirildi.true');
    const { latitude, longitude } = currentPosition ?? {};
    navigation.navigate('CreateAddress', { latitude, longitude, onPressNavigate });
  }

  /**
   * Returns whether the order is still as people see it: its address, price, time and shares. Where it isn't, they are told.
   * Before the card network takes money, and while an earlier order is in doubt, the basket is always read again.
   */
  async function checkOrder() {
    const areAddressesOld = merchant === MerchantEnum.Delivery && !isCurrent(savedAddresses);
    if (areAddressesOld && !(await checkAddress())) return false;
    const { card, config } = paymentChoice.read();
    const isBasketToBeRead =
      !isBasketCurrent || card?.isMasterpassCard === true || isOrderInDoubt(salesChannelId);
    const now = isBasketToBeRead ? await behindVeil(() => fetchBasket(salesChannelId)) : cart;
    // Whoever has left meanwhile may be changing the basket.
    if (!navigation.isFocused()) return false;
    // Where the basket is gone, the page itself tells what has become of it.
    if (!now && !isBasketAnswered(salesChannelId)) {
      Toast.show({ text: t('checkout.error.unkown') });
    }
    if (!now?.cart) return false;

    const isSame = payableAmount(now) === payableAmount(cart);
    const reason = isSame
      ? obstacleOfTime(now.cart.items?.[0]?.storeInfo, config.scheduledOrderDate)
      : PaymentErrorMessageEnum.PriceDisputeError;
    if (!reason) return !isMixed || checkShares();
    Toast.show({ text: t(failureText(reason)) });
    forgetPassedTime([reason]);
    return false;
  }

  /** The same for the address alone: people's other phone may have changed it. */
  async function checkAddress() {
    const saved = await behindVeil(() => inTime(fetchSavedAddresses(), ADDRESSES_PATIENCE)).catch(
      () => undefined,
    );
    if (!navigation.isFocused()) return false;
    const now = saved?.find(({ id }) => id === selected?.id);
    if (!saved || now?.openAddress === selected?.openAddress) return true;
    Toast.show({ text: t('checkout.address.changed') });
    return false;
  }

  /** The same for the card's share: people's other phone may have spent part of the balance beside it. */
  async function checkShares() {
    const wallets = await behindVeil(() => fetchAnswer(walletList, MONEY_PATIENCE)).catch(
      () => undefined,
    );
    if (!navigation.isFocused()) return false;
    const now = balanceShares(fundsOf(cart, walletFigures(wallets)), payingBalances);
    const seen = balanceShares(funds, payingBalances);
    // A share that nobody knows is NaN, before and now.
    if (Object.is(now.wallet, seen.wallet) && Object.is(now.veskoMoney, seen.veskoMoney))
      return true;
    Toast.show({ text: t(wallets ? 'checkout.balance.changed' : 'checkout.error.unkown') });
    return false;
  }

  /**
   * Orders, unless an earlier order in doubt was placed: whoever has bought a meal hears of that before they buy another.
   */
  async function order(isSure: boolean) {
    const isLateOrderTold = lateOrderCheck(salesChannelId);
    const finding = isOrderInDoubt(salesChannelId)
      ? await behindVeil(() => lookForOrder(salesChannelId, MONEY_PATIENCE))
      : 'not found';
    if (finding === 'found' || !navigation.isFocused()) return;
    if (!(await checkOrder())) return;
    // The search goes on in the background, and may have found it by now.
    if (isLateOrderTold()) return;
    if (finding === 'unknown' && isOrderInDoubt(salesChannelId) && !isSure) {
      return askToOrderAnew('open', () => start(true));
    }
    const { note, isCheckbox } = readPaymentConfig().orderNote;
    if (isCheckbox && note) saveNote({ note });
    fullstoryInfoLog('onPayment sürecine geçti.');
    await onPayment();
  }

  /** Says what is missing, or orders. Whether to pay anew was asked before: `runOneOrder` has forgotten that doubt. */
  async function press(isSure: boolean) {
    // What went wrong the last time must not stand above the placed order.
    Toast.hide();
    fullstoryInfoLog('Handle bottom button press start.');
    const agreement = agreementState.read();
    if (agreement?.isAgreementAppear && !agreement.checked) {
      agreementState.write({ ...agreement, hasTriedCreateOrder: true });
      const state = JSON.stringify(agreement);
      return fullstoryInfoLog(`hasTriedCreateOrder true olarak set edildi. ${state}`);
    }

    // For the event below: the order may clear the choice.
    const checkout = readPaymentConfig();
    const run = mendAddress() ?? (() => order(isSure));
    const ending = run();
    if (cart) {
      insiderCustomAttributeLastPurchasedBrand(cart.cart?.items?.[0]?.storeInfo?.brandName);
    }
    createOrderClickEvent(merchant, isLoggedIn, checkout, profile?.uid, cart);
    await ending;
  }

  /** "isSure": people have been told that an earlier order may be placed, and want this one all the same. */
  const start = (isSure = false) => void runOneOrder(() => press(isSure));

  return () => {
    const paidCard = readPaidCard({ salesChannelId, amount: payableAmount(cart) });
    const { card } = paymentChoice.read();
    // The network takes the money before the order goes out.
    const paysAnew = card?.isMasterpassCard === true && !paidCard;
    if (isPaymentInDoubt() || (paysAnew && mayStillBePlaced(salesChannelId))) {
      askToOrderAnew('open', () => start(true));
    } else if (paidCard && !isSameCard(card, paidCard)) askToOrderAnew('paid', () => start());
    else start();
  };
}
