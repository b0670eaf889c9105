import { Clock } from '../core/clock';
import { Ledger, type Transfer, userAccount } from './ledger';

const DENIZ = userAccount('1');
const EKIN = userAccount('2');

const lira = (from: Transfer['from'], to: Transfer['to'], amount: number): Transfer => ({
  money: 'Wallet',
  from,
  to,
  amount,
  type: 'P2BPayment',
  title: 'Test',
});

function ledgerWith(amount: number) {
  const ledger = new Ledger(new Clock(() => 0));
  ledger.book('opening', lira('opening', DENIZ, amount));
  return ledger;
}

it('books a business once, even when the balance would not suffice for a second time', () => {
  const ledger = ledgerWith(100);
  const first = ledger.book('order:1', lira(DENIZ, 'restaurant', 80));
  expect(ledger.book('order:1', lira(DENIZ, 'restaurant', 80))).toBe(first);
  expect(ledger.balance('Wallet', DENIZ)).toBe(20);
});

it('books all transfers or none', () => {
  const ledger = ledgerWith(100);
  const both = [lira(DENIZ, EKIN, 60), lira(DENIZ, 'restaurant', 60)];
  expect(ledger.book('order:2', ...both)).toBeUndefined();
  expect(ledger.balance('Wallet', DENIZ)).toBe(100);
  expect(ledger.balance('Wallet', EKIN)).toBe(0);
  expect(ledger.entries('Wallet', DENIZ)).toHaveLength(1);
});

it('keeps lira and loyalty money apart', () => {
  const ledger = ledgerWith(100);
  const spending: Transfer = { ...lira(DENIZ, 'restaurant', 1), money: 'VeskoMoney' };
  expect(ledger.book('order:3', spending)).toBeUndefined();
});

it.each([0, -5, 0.5, Number.NaN])('refuses to move %s kuruş', (amount) => {
  expect(() => ledgerWith(100).book('order:4', lira(DENIZ, EKIN, amount))).toThrow();
});
