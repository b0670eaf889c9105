import type { BankStepAnswer } from '../../src/features/wallet/data/bankCards';
import type { UserSession } from '../accounts/sessions';
import { call, type CallContext } from '../core/call';
import type { World } from '../world';
import { findCard, readCardNumber, refuseAtBank, refuseCard } from './bankCard';
import { refuseWallet } from './requests';
import type { Wallet } from './wallets';

const CARDS = 'pay/api/v1/credit-card';

export const cardCalls = [
  call('GET', `${CARDS}/list`, 'user', ({ session, world }) => {
    return world.wallets.find(session.userId)?.cards ?? [];
  }),

  call('POST', `${CARDS}/delete`, 'user', ({ body, session, world }) => {
    const wallet = world.wallets.of(session);
    const card = findCard(wallet, body.text('cardToken'));
    wallet.cards = wallet.cards.filter((one) => one !== card);
    if (wallet.instruction?.cardToken === card.cardToken) wallet.instruction = undefined;
    return null;
  }),

  /** The first request gets the bank's page, the second one comes back with its invoice. */
  call('POST', `${CARDS}/create`, 'user', (context): BankStepAnswer => {
    const invoiceId = context.body.text('invoiceId');
    const wallet = context.world.wallets.of(context.session);
    return [invoiceId ? save(context.world, wallet, invoiceId) : check(context, wallet)];
  }),
];

function check({ body, origin, world }: CallContext<UserSession>, wallet: Wallet) {
  const fields = { number: 'cardNumber', month: 'expireMonth', year: 'expireYear' };
  const number = readCardNumber(body, fields, world.clock.now()) ?? refuseCard();
  const owner = world.users.find(wallet.userId);
  const card = world.wallets.createCard(number, {
    cardAlias: body.text('cardAlias'),
    customerName: body.text('cardHolderName'),
    customerEmail: owner?.email,
    customerPhone: owner?.telephoneNumber,
  });
  refuseSavedCard(wallet, card.cardNumber);

  const step = world.bankChecks.open({ userId: wallet.userId, amount: 0 }, origin);
  wallet.pendingCards.set(step.invoiceId, card);
  return step;
}

function save(world: World, wallet: Wallet, invoiceId: string) {
  const card = wallet.pendingCards.get(invoiceId);
  const verdict = world.bankChecks.take(invoiceId, { userId: wallet.userId, amount: 0 });
  if (!card || verdict === 'refused') return refuseAtBank();
  if (verdict === 'confirmed') {
    refuseSavedCard(wallet, card.cardNumber);
    wallet.cards = [...wallet.cards, card];
  }
  return {};
}

function refuseSavedCard({ cards }: Wallet, masked: string | undefined) {
  if (cards.some(({ cardNumber }) => cardNumber === masked)) {
    refuseWallet('CARD_ALREADY_EXIST', 'Bu kart zaten kayıtlı.');
  }
}
