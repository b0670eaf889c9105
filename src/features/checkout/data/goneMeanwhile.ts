import { isAddressGone } from '#/features/address/data/myAddresses';
import { inTime } from '#/platform/inTime';

import { type AddOrderRequest, GoneEnum } from './addOrder';
import { isCardGone } from './card';
import { clearChosenPayment } from './paymentChoice';

/** How long a refusal waits to be told, in milliseconds. */
const PATIENCE = 5000;

/**
 * What a refused order was made of and has been deleted since the app read it. The back end's reason may not say so,
 * and the same choice would be refused for ever: people choose anew.
 */
export async function goneMeanwhile({ order, payment }: AddOrderRequest): Promise<string[]> {
  // Who collects an order has a mode for it, and needs no address.
  const addressId = order.orderMode === null ? order.addressId : undefined;
  const card = payment.payByCc?.isStoredCard ? payment.payByCc : undefined;
  const [isAddressMissing, isCardMissing] = await Promise.all([
    addressId !== undefined && answerOf(isAddressGone(addressId)),
    card !== undefined && answerOf(isCardGone(card.cardToken)),
  ]);
  if (isCardMissing) clearChosenPayment();
  return [
    ...(isAddressMissing ? [GoneEnum.UserAddressNotFound] : []),
    ...(isCardMissing ? [GoneEnum.SavedCardNotFound] : []),
  ];
}

/** Without an answer nothing counts as gone. */
const answerOf = (question: Promise<boolean>) => inTime(question, PATIENCE).catch(() => false);
