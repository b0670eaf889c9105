import type { CartItem } from '#/features/basket/data/cart';
import { translate } from '#/i18n/translate';
import type { NativeView } from '#/platform/masterpass.types';
import { navigationRef } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import type { AddOrderRequest } from '../data/addOrder';
import type { SavedCard } from '../data/card';
import { orderLock } from '../data/orderLock';
import type { MasterpassPayment } from '../data/paymentChoice';
import { fetchPaymentToken, type Masterpass3dInit, readMasterpassToken } from './masterpassToken';
import {
  askNetwork,
  MasterpassResponseCodes,
  msisdn,
  sayThatItIsClosed,
  showFault,
} from './network';

/**
 * How the first step of a payment has ended: the order went out, another screen goes on with it, or neither, and
 * the user may press again.
 */
export type MasterpassOutcome = 'order' | 'screen' | 'nothing';

interface NetworkPayment {
  card: SavedCard;
  /** In lira. */
  amount: number;
  items: CartItem[];
  request: AddOrderRequest;
  /** Sends the order, for which the network has taken the money. */
  onPaid: (request: AddOrderRequest) => unknown;
  on3DCancelled?: () => void;
}

/** Has the network take the money from one of its cards. Each payment asks for a token of its own. */
export async function payWithSavedMPCard(payment: NetworkPayment): Promise<MasterpassOutcome> {
  const { card, amount, items, request, onPaid, on3DCancelled } = payment;
  const answer = await behindVeil(() => orderLock.whilePaying(() => pay(card, amount, items)));
  if (!answer) return 'nothing';

  const { responseCode, token, paymentToken, referenceId } = answer;
  switch (responseCode) {
    case MasterpassResponseCodes.Success:
      await onPaid(paidBy(request, { token, referenceId }));
      return 'order';
    case MasterpassResponseCodes.RequiredOtp:
      navigationRef.navigate('CheckoutOtp', { type: 'masterpass', payment: request, referenceId });
      return 'screen';
    case MasterpassResponseCodes.Required3D:
      navigationRef.navigate('BankVerification', {
        ...{ payment: request, slug: 'Masterpass', title: '' },
        mpPaymentToken: paymentToken,
        paymentReferenceId: referenceId,
        onBackPress: on3DCancelled,
      });
      return 'screen';
    default:
      return 'nothing';
  }
}

async function pay({ cardBin, cardAlias }: SavedCard, amount: number, items: CartItem[]) {
  const { token, orderNo, referenceId } = await fetchPaymentToken(amount, cardBin).catch(
    () => ({}) as Awaited<ReturnType<typeof fetchPaymentToken>>,
  );
  if (!token || !orderNo) return sayThatItIsClosed();

  const names = items.map(({ productName, productId }) => productName || productId);
  try {
    const answer = await askNetwork(
      'payWithSavedMPCard',
      ...([token, msisdn(), cardAlias || '', amountText(amount), names, orderNo] as const),
    );
    const { responseCode, token: paid } = JSON.parse(answer) as Record<string, string>;
    return { responseCode, token: paid ?? '', paymentToken: token, referenceId };
  } catch (error) {
    showFault(error);
  }
}

/** In kuruş, with at least three digits: 0.1 is "010". */
export const amountText = (amount: number): string => Number(amount).toFixed(2).replace('.', '');

/** The order with what the network has said, and nothing of an earlier payment. */
export const paidBy = (
  request: AddOrderRequest,
  result: Omit<MasterpassPayment, 'salesChannel'>,
): AddOrderRequest => ({
  ...request,
  payment: {
    payByMasterpass: {
      salesChannel: request.payment.payByMasterpass?.salesChannel ?? '',
      ...result,
    },
  },
});

/** Hands over the code that was typed, and gives what the order is paid with. It fails as the network does. */
export async function verifyMasterpass(codeField: NativeView): Promise<{ token: string }> {
  const token = readMasterpassToken();
  if (!token) throw new Error(translate('masterpass.tokenError'));
  const answer = await askNetwork('verify', token, codeField);
  await new Promise((resolve) => setTimeout(resolve, 500));
  return JSON.parse(answer);
}

/** Leads through the bank's page, and tells whether the user has passed it. */
export async function start3DValidation(
  page: NativeView,
  paymentToken: string | undefined,
  { paymentId, returnUrl }: Masterpass3dInit,
): Promise<boolean> {
  if (!paymentToken || !paymentId) {
    sayThatItIsClosed();
    return false;
  }
  try {
    await askNetwork('start3DValidation', paymentToken, page, returnUrl);
    return true;
  } catch {
    Toast.show({ text: translate('masterpass.unknownError') });
    return false;
  }
}
