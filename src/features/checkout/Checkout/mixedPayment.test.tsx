import { act, screen, waitFor } from '@testing-library/react';

import { currentRouteName } from '#/services/navigation/navigationRef';
import { agreeAtBank } from '#test/agreeAtBank';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { paymentChoice } from '../data/paymentChoice';
import { checkBalance } from '../rules/paymentChoice';

const ADD_ORDER = 'mv/merchant/api/v1/orders/add-order';
const WALLETS = 'pay/api/v1/wallet/get-wallet-list';

const order = () => press('Siparişi Oluştur');
const isAt = (route: string) => waitFor(() => expect(currentRouteName()).toBe(route));

/** Deniz is about to pay 330 TL by card, has 100 TL in the wallet, and can have that pay its part or not. */
async function openCheckout() {
  const backend = await openScreen('Checkout', undefined, {
    user: '1',
    basket: true,
    prepare: (world) => void turn(world, 'wallet', { userId: '1', balance: 100, loyalty: 0 }),
  });
  await screen.findByText(/Maaş kartım/);
  const { world } = backend;
  const before = world.orders.of('1').length;
  return {
    ...backend,
    setBalance: (balance: number) => turn(backend, 'wallet', { userId: '1', balance }),
    /** What each way of paying has given for the new orders. */
    paid: () => {
      const orders = world.orders.of('1');
      return orders
        .slice(0, orders.length - before)
        .map(({ payments }) =>
          Object.fromEntries(payments.map(({ method, amount }) => [method.code, amount])),
        );
    },
  };
}

async function letWalletPay(isOn: boolean) {
  const funds = { amount: 330, wallet: 100, veskoMoney: 0, isPartialAllowed: true };
  act(() =>
    paymentChoice.change((now) =>
      checkBalance(now, 'walletChecked', isOn, { ...funds, is3DForced: false, isFree: false }),
    ),
  );
  await settled();
}

/** The bank names the amount on its page, and people agree. */
async function agreeTo(amount: string, backend: Awaited<ReturnType<typeof openCheckout>>) {
  await isAt('BankVerification');
  expect(await agreeAtBank(backend)).toContain(amount);
}

test.each<[string, boolean, boolean, Record<string, number>]>([
  ['the wallet joins the card', false, true, { Wallet: 100, CreditCardOnline: 230 }],
  ['the card pays alone', true, false, { CreditCardOnline: 330 }],
])(
  'after a lost order %s: that is another payment, and is confirmed anew',
  async (_, before, after, payments) => {
    const checkout = await openCheckout();
    await letWalletPay(before);
    await order();
    await isAt('BankVerification');
    checkout.faults.add({ path: ADD_ORDER, hangUp: true });
    await agreeTo(before ? '230,00' : '330,00', checkout);
    await screen.findByText(/Beklenmeyen bir hata oluştu/);
    await settled();

    await letWalletPay(after);
    await order();
    await agreeTo(after ? '230,00' : '330,00', checkout);
    await isAt('CheckoutSuccess');
    expect(checkout.paid()).toEqual([payments]);
  },
);

test('a card beside a balance that can’t be looked at pays nothing', async () => {
  const checkout = await openCheckout();
  await letWalletPay(true);
  checkout.faults.add({ path: WALLETS, hangUp: true, times: Infinity });
  await order();
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await settled();
  expect([currentRouteName(), checkout.paid()]).toEqual(['Checkout', []]);
  await letWalletPay(false);
  await order();
  await isAt('BankVerification');
});

test('what another phone has spent of the wallet is shown before the card pays more', async () => {
  const checkout = await openCheckout();
  await letWalletPay(true);
  screen.getByText(/230,00/);
  await checkout.setBalance(40);
  const letGo = checkout.faults.hold(WALLETS);
  jest.useFakeTimers();
  await order();
  await act(() => jest.advanceTimersByTimeAsync(8000));
  jest.useRealTimers();
  letGo();
  await screen.findByText(/^Bakiyen değişti/);
  await settled();
  screen.getByText(/290,00/);
  expect([currentRouteName(), checkout.paid()]).toEqual(['Checkout', []]);

  await order();
  await isAt('BankVerification');
  await checkout.setBalance(0);
  await agreeTo('290,00', checkout);
  await isAt('CheckoutFailed');
  // Beside the message of before, which is hidden by now.
  expect(screen.getAllByText(/^Bakiyen değişti/)).toHaveLength(2);
  await press('Ödemeye Geri Dön');
  await settled();
  await order();
  await agreeTo('330,00', checkout);
  await isAt('CheckoutSuccess');
  expect(checkout.paid()).toEqual([{ CreditCardOnline: 330 }]);
});
