import type { CartItem } from '#/features/basket/data/cart';
import { translate } from '#/i18n/translate';
import type { NativeView } from '#/platform/masterpass.types';
import { navigationRef } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { untilConfirmed } from '../confirmPayment';
import type { SavedCard } from '../data/card';
import { doubtWithout } from '../data/orderLock';
import type { MasterpassPayment, PaymentBody } from '../data/paymentChoice';
import { fetchPaymentToken, type Masterpass3dInit, readMasterpassToken } from './masterpassToken';
import {
  askNetwork,
  MasterpassResponseCodes,
  msisdn,
  sayThatItIsClosed,
  showFault,
} from './network';

interface NetworkPayment {
  card: SavedCard;
  /** In lira. */
  amount: number;
  items: CartItem[];
  /** The network has taken the money: what has been paid is kept, and orders. */
  keep: (payment: PaymentBody) => void;
  order: (way: NetworkWay) => Promise<void>;
}

/** What the network has asked for: nothing, a code, or a look at the bank's page. */
export type NetworkWay = 'direct' | 'code' | 'page';

/**
 * Has the network take the money from one of its cards, and orders. It ends when the order has, or when people have
 * called the payment off. Each payment asks for a token of its own.
 */
export async function payWithSavedMPCard(payment: NetworkPayment): Promise<void> {
  const { card, amount, items, order } = payment;
  const answer = await behindVeil((isStillHere) => pay(card, amount, items, isStillHere));
  if (!answer) return;

  const { responseCode, token, paymentToken, referenceId } = answer;
  const keep = (paid: Omit<MasterpassPayment, 'salesChannel'>) =>
    payment.keep({ payByMasterpass: { salesChannel: '', ...paid } });
  switch (responseCode) {
    case MasterpassResponseCodes.Success:
      keep({ token, referenceId });
      return order('direct');
    case MasterpassResponseCodes.RequiredOtp:
      return untilConfirmed<string>(
        ({ onDone, onLeave }) =>
          navigationRef.navigate('CheckoutOtp', {
            type: 'masterpass',
            onVerified: onDone,
            onBackPress: onLeave,
          }),
        {
          keep: (verified) => keep({ token: verified, referenceId, is3DSecure: false }),
          order: () => order('code'),
        },
      );
    case MasterpassResponseCodes.Required3D:
      return untilConfirmed<string>(
        ({ onDone, onLeave }) =>
          navigationRef.navigate('BankVerification', {
            ...{ slug: 'Masterpass', title: '', mpPaymentToken: paymentToken },
            paymentReferenceId: referenceId,
            onPaymentSuccess: (paymentId = '') => onDone(paymentId),
            onBackPress: onLeave,
          }),
        {
          keep: (paymentId) => keep({ token: paymentId, is3DSecure: true }),
          order: () => order('page'),
          traceOfLeaving: 'Masterpass 3d vazgeçildi.',
        },
      );
  }
}

async function pay(
  { cardBin, cardAlias }: SavedCard,
  amount: number,
  items: CartItem[],
  isStillHere: () => boolean,
) {
  const { token, orderNo, referenceId } = await fetchPaymentToken(amount, cardBin).catch(
    () => ({}) as Awaited<ReturnType<typeof fetchPaymentToken>>,
  );
  // Whoever has left has called it off.
  if (!isStillHere()) return undefined;
  if (!token || !orderNo) return sayThatItIsClosed();

  const names = items.map(({ productName, productId }) => productName || productId);
  try {
    const asked = askNetwork(
      'payWithSavedMPCard',
      ...([token, msisdn(), cardAlias || '', amountText(amount), names, orderNo] as const),
    );
    doubtWithout(asked);
    const answer = await asked;
    const { responseCode, token: paid } = JSON.parse(answer) as Record<string, string>;
    return { responseCode, token: paid ?? '', paymentToken: token, referenceId };
  } catch (error) {
    showFault(error);
  }
}

/** In kuruş, with at least three digits: 0.1 is "010". */
export const amountText = (amount: number): string => Number(amount).toFixed(2).replace('.', '');

/** Hands over the code that was typed, and gives what the order is paid with. It fails as the network does. */
export async function verifyMasterpass(codeField: NativeView): Promise<{ token: string }> {
  const token = readMasterpassToken();
  if (!token) throw new Error(translate('masterpass.tokenError'));
  const answer = await askNetwork('verify', token, codeField);
  await new Promise((resolve) => setTimeout(resolve, 500));
  return JSON.parse(answer);
}

/** Leads through the bank's page, and tells whether the user has passed it. Whoever has left it knows why not. */
export async function start3DValidation(
  page: NativeView,
  paymentToken: string | undefined,
  { paymentId, returnUrl }: Masterpass3dInit,
  isLeft: () => boolean,
): Promise<boolean> {
  if (!paymentToken || !paymentId) {
    sayThatItIsClosed();
    return false;
  }
  try {
    await askNetwork('start3DValidation', paymentToken, page, returnUrl);
    return true;
  } catch {
    if (!isLeft()) Toast.show({ text: translate('masterpass.unknownError') });
    return false;
  }
}
