import type { BankStepAnswer } from '../../src/features/wallet/data/bankCards';
import type { UserSession } from '../accounts/sessions';
import { call, type CallContext } from '../core/call';
import type { World } from '../world';
import { findCard, readCardNumber, refuseAtBank, refuseCard } from './bankCard';
import { userAccount } from './ledger';
import { allowances } from './limits';
import { readAmount, refuseOtherWallet, refuseWallet } from './requests';
import { giftsFor } from './topUpGifts';
import type { Wallet } from './wallets';

export const topUpCalls = [
  /** The first request gets the bank's page, the second one comes back with its invoice. */
  call('POST', 'pay/api/v1/payment/pay-topup', 'user', (context): BankStepAnswer => {
    const { body, session, world } = context;
    const wallet = world.wallets.of(session);
    refuseOtherWallet(body, wallet);
    const invoiceId = body.record('payByCc').text('invoiceId');
    return [invoiceId ? load(world, wallet, invoiceId) : check(context, wallet)];
  }),
];

function check({ body, origin, world }: CallContext<UserSession>, wallet: Wallet) {
  const card = body.record('payByCc');
  const amount = readAmount(card, 'total');
  if (card.flag('isStoredCard')) {
    findCard(wallet, card.text('cardToken'));
  } else {
    const fields = { number: 'ccNo', month: 'expiryMonth', year: 'expiryYear' };
    if (!readCardNumber(card, fields, world.clock.now())) refuseCard();
  }
  refuseAboveLimit(world, wallet, amount);

  const step = world.bankChecks.open({ userId: wallet.userId, amount }, origin);
  wallet.pendingTopUps.set(step.invoiceId, amount);
  return step;
}

function load(world: World, wallet: Wallet, invoiceId: string) {
  const amount = wallet.pendingTopUps.get(invoiceId);
  if (!amount) return refuseAtBank();
  const key = `top-up:${invoiceId}`;
  if (world.ledger.booked(key)) return {};
  // Before the confirmation is used up: a refused load must not pass for a settled one when it is repeated.
  refuseAboveLimit(world, wallet, amount);
  const verdict = world.bankChecks.take(invoiceId, { userId: wallet.userId, amount });
  if (verdict !== 'confirmed') return refuseAtBank();
  loadFromCard(world, wallet, amount, key);
  return {};
}

export const loadFromCard = (
  { ledger }: Pick<World, 'ledger'>,
  { userId }: Wallet,
  amount: number,
  key: string,
) => {
  const to = userAccount(userId);
  ledger.book(
    key,
    {
      money: 'Wallet',
      from: 'bank-card',
      to,
      amount,
      type: 'TopupCreditCard',
      title: 'Kredi Kartı',
    },
    ...giftsFor(amount, to, ledger),
  );
};

function refuseAboveLimit(world: World, wallet: Wallet, amount: number) {
  if (amount > allowances(world, wallet).incoming) {
    refuseWallet('LimitExceeded', 'Aylık para yükleme limitin yetersiz.');
  }
}
