import type { CartItem } from '#/features/basket/data/cart';
import { translate } from '#/i18n/translate';
import type { NativeView } from '#/platform/masterpass.types';
import { navigationRef } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { untilConfirmed } from '../confirmPayment';
import type { SavedCard } from '../data/card';
import { doubtWithout, markOrder, noteUntil } from '../data/orderLock';
import type { MasterpassPayment, PaymentBody } from '../data/paymentChoice';
import {
  fetchPaymentToken,
  type Masterpass3dInit,
  type MasterpassPaymentToken,
  readMasterpassToken,
} from './masterpassToken';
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
  /** An earlier payment for the same has got its yes. */
  isPaid: () => boolean;
  /** The network has taken the money: what has been paid is kept, and orders. */
  keep: (payment: PaymentBody) => void;
  order: (way: NetworkWay) => Promise<void>;
}

interface BegunPayment {
  token: string;
  orderNo: string;
  referenceId?: string;
}

/** What the network has asked for: nothing, a code, or a look at the bank's page. */
export type NetworkWay = 'direct' | 'code' | 'page';

/**
 * Has the network take the money from one of its cards, and orders. It ends when the order has, or when people have
 * called the payment off. Each payment asks for a token of its own.
 */
export async function payWithSavedMPCard(payment: NetworkPayment): Promise<void> {
  const { card, amount, isPaid, order } = payment;
  const isItsTurn = markOrder();
  const begun = await behindVeil((isStillHere) => begin(card, amount, isStillHere));
  if (!begun) return;
  if (isPaid()) return order('direct');

  // The checkout has a veil of its own until the order is in doubt: nobody is held there by a silent network.
  const answer = await pay(payment, begun).catch((error) => {
    if (isItsTurn()) showFault(error);
  });
  if (!answer) return;

  const { referenceId, token: paymentToken } = begun;
  const { responseCode, token = '' } = answer;
  // Whoever orders anew is asked about that payment alone.
  if (responseCode !== MasterpassResponseCodes.Success && !isItsTurn()) return;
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
            slug: 'Masterpass',
            title: '',
            mpPaymentToken: paymentToken,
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

async function begin(
  { cardBin }: SavedCard,
  amount: number,
  isStillHere: () => boolean,
): Promise<BegunPayment | undefined> {
  const { token, orderNo, referenceId } = await fetchPaymentToken(amount, cardBin).catch(
    (): MasterpassPaymentToken => ({}),
  );
  // Whoever has left has called it off.
  if (!isStillHere()) return undefined;
  if (token && orderNo) return { token, orderNo, referenceId };
  sayThatItIsClosed();
}

async function pay(
  { card: { cardAlias }, amount, items }: NetworkPayment,
  { token, orderNo }: BegunPayment,
): Promise<{ responseCode?: string; token?: string }> {
  const names = items.map(({ productName, productId }) => productName || productId);
  const asked = askNetwork(
    'payWithSavedMPCard',
    ...([token, msisdn(), cardAlias || '', amountText(amount), names, orderNo] as const),
  );
  noteUntil(asked);
  doubtWithout(asked);
  return JSON.parse(await asked);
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
