import type { CartItem } from '#/features/basket/data/cart';
import { type TextKey, translate } from '#/i18n/translate';
import type { NativeView } from '#/platform/masterpass.types';
import { isRecord } from '#/services/http/answerShape';
import { navigationRef } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { untilConfirmed } from '../confirmPayment';
import type { SavedCard } from '../data/card';
import { noteNetworkQuestion } from '../data/networkMoney';
import { doubtPaymentIfSilent, sameOrderCheck } from '../data/orderLock';
import type { MasterpassPayment, PaymentBody } from '../data/paymentChoice';
import { isNetworkRefusal } from '../rules/networkFault';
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

/** What the network has asked for: nothing, a code, or a look at the bank's page. */
export type NetworkWay = 'direct' | 'code' | 'page';

/**
 * Has the network take the money from one of its cards, and orders. It ends when the order has, or when people have
 * called the payment off. Each payment asks for a token of its own.
 */
export async function payWithSavedMPCard(payment: NetworkPayment): Promise<void> {
  const { card, amount, isPaid, order } = payment;
  const isItsTurn = sameOrderCheck();
  const begun = await behindVeil((isStillHere) => begin(card, amount, isStillHere));
  if (!begun) return;
  if (isPaid()) return order('direct');

  // The checkout has a veil of its own until the order is in doubt: nobody is held there by a silent network.
  const answer = await pay(payment, begun).catch((error) => {
    if (isItsTurn()) showPaymentFault(error);
  });
  if (!answer) return;

  const { referenceId, token: paymentToken } = begun;
  const { responseCode, token } = answer;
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
): Promise<MasterpassPaymentToken | undefined> {
  const begun = await fetchPaymentToken(amount, cardBin).catch(() => undefined);
  // Whoever has left has called it off.
  if (!isStillHere()) return undefined;
  if (!begun) sayThatItIsClosed();
  return begun;
}

async function pay(
  { card: { cardAlias }, amount, items }: NetworkPayment,
  { token, orderNo }: MasterpassPaymentToken,
): Promise<{ responseCode: string; token: string }> {
  const names = items.map(({ productName, productId }) => productName || productId);
  const asked = askNetwork(
    'payWithSavedMPCard',
    token,
    msisdn(),
    cardAlias || '',
    amountText(amount),
    names,
    orderNo,
  ).then((text) => {
    const { responseCode, token: paid } = recordIn(text);
    if (!responseCode || !ANSWERS.includes(responseCode)) throw new Error(`Says ${responseCode}`);
    return { responseCode, token: paid ?? '' };
  });
  noteNetworkQuestion(asked);
  doubtPaymentIfSilent(asked);
  return asked;
}

const ANSWERS: string[] = [
  MasterpassResponseCodes.Success,
  MasterpassResponseCodes.RequiredOtp,
  MasterpassResponseCodes.Required3D,
];

/** Half an answer is none: it fails. */
function recordIn(text: string): Partial<Record<string, string>> {
  const answer: unknown = JSON.parse(text);
  if (!isRecord(answer)) throw new Error('The answer is no record');
  return answer as Partial<Record<string, string>>;
}

/** What the network said no to can be tried again. Where its answer got lost, nobody knows who has the money. */
export const showPaymentFault = (error: unknown) =>
  isNetworkRefusal(error)
    ? showFault(error)
    : Toast.show({ text: translate('checkout.payment.open.title') });

/** In kuruş, with at least three digits: 0.1 is "010". */
export const amountText = (amount: number): string => Number(amount).toFixed(2).replace('.', '');

/** Hands over the code that was typed, and gives what the order is paid with. It fails as the network does. */
export async function verifyMasterpass(codeField: NativeView): Promise<{ token: string }> {
  const masterpassToken = readMasterpassToken();
  if (!masterpassToken) throw refusal('masterpass.tokenError');
  const { token } = recordIn(await askNetwork('verify', masterpassToken, codeField));
  if (!token) throw new Error('The answer lacks its token');
  await new Promise((resolve) => setTimeout(resolve, 500));
  return { token };
}

/** Leads through the bank's page. It fails when people don't pass it, and when nobody knows whether they have. */
export async function start3DValidation(
  page: NativeView,
  paymentToken: string | undefined,
  { paymentId, returnUrl }: Masterpass3dInit,
): Promise<void> {
  if (!paymentToken || !paymentId) throw refusal('masterpass.tokenError');
  await askNetwork('start3DValidation', paymentToken, page, returnUrl).catch((error) => {
    throw isNetworkRefusal(error) ? refusal('masterpass.unknownError') : error;
  });
}

const refusal = (text: TextKey) => Object.assign(new Error(translate(text)), { code: 'REFUSED' });
