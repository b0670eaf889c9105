/*
 * Declares the calls around paying: order notes, contract texts, meal cards and Masterpass
 * payments. All of them need a signed-in user, and stored records are looked up under the
 * session's user id. For a card payment, get-payment-token opens the payment and hands out its
 * reference, which the 3-D call checks before it answers with a return address.
 */
import { call, refuse } from '../core/call';
import { toKurus } from '../wallet/ledger';
import { contractsFor } from './contracts';

const MERCHANT = 'mv/merchant/api/v1';
const PAYMENT = 'pay/api/v1';

const LONGEST_NOTE = 250;

export const checkoutCalls = [
  call('GET', `${MERCHANT}/user-order-notes`, 'user', ({ session, world }) =>
    world.orderNotes.of(session.userId),
  ),

  call('POST', `${MERCHANT}/user-order-note`, 'user', ({ body, session, world }) => {
    // Trimmed before the cut, so leading blanks don't use up the 250 characters. A note of blanks
    // alone ends up empty and isn't stored.
    const note = body.text('note').trim().slice(0, LONGEST_NOTE);
    if (note) world.orderNotes.add(session.userId, note);
    return true;
  }),

  call('DELETE', `${MERCHANT}/user-order-note`, 'user', ({ body, session, world }) =>
    world.orderNotes.remove(session.userId, body.text('id')),
  ),

  call('POST', `${MERCHANT}/tenant/contract-settings-for-checkout`, 'user', ({ body }) => ({
    contracts: contractsFor(body),
  })),

  call('POST', `${PAYMENT}/meal-card/list`, 'user', ({ body, session, world }) => {
    const wanted = body.texts('apmTypes');
    // Without apmTypes in the body nothing matches, and the list is empty.
    return world.mealCards
      .of(session.userId)
      .filter(({ cardProvider }) => wanted.includes(cardProvider));
  }),

  call('POST', `${PAYMENT}/meal-card/delete`, 'user', ({ body, session, world }) => {
    world.mealCards.remove(session.userId, body.texts('apmTypes'));
    return true;
  }),

  call('POST', `${PAYMENT}/masterpass/get-token`, 'user', ({ session, world }) =>
    world.masterpass.tokenFor(session.userId),
  ),

  call('POST', `${PAYMENT}/masterpass/get-payment-token`, 'user', ({ body, session, world }) => {
    // The amount is fixed here in kuruş, because take later accepts only exactly the same one.
    const amount = toKurus(body.number('price') ?? refuse(400, 'InvalidPrice'));
    return world.masterpass.open({ userId: session.userId, amount });
  }),

  call('POST', `${PAYMENT}/masterpass/init-masterpass-3d-payment`, 'user', (context) => {
    const { body, session, world, origin } = context;
    const referenceId = body.text('referenceId');
    // An unknown reference and one of another user get the same refusal.
    if (!world.masterpass.isOpen(referenceId, session.userId)) refuse(400, 'PaymentFail');
    return { paymentId: referenceId, returnUrl: `${origin}/pay/masterpass/return` };
  }),
];
