import { act, fireEvent } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { connectBackend } from '#test/connect';
import { openNavigator, stack } from '#test/openNavigator';
import { press } from '#test/press';

import type { CheckoutRoutes } from '../routes';

const PAGE = btoa('<p>Örnek Banka</p>');

beforeEach(() => void connectBackend());

async function openBankPage(params: CheckoutRoutes['BankVerification']) {
  await openNavigator({
    routes: [{ name: 'Checkout' }, { name: 'BankVerification', params: { url: PAGE, ...params } }],
  });
  jest.useFakeTimers();
}

const frame = () => document.querySelector('iframe');

/** Says something to the app as the bank's page does, and lets some time pass. */
const say = (data: string, time = 0) =>
  act(async () => {
    const source = frame()?.contentWindow;
    window.dispatchEvent(new MessageEvent('message', { data, source }));
    await jest.advanceTimersByTimeAsync(time);
  });

it('sends the order once, two seconds after the page is done, and waits for what becomes of it', async () => {
  let end = () => {};
  const onPaymentSuccess = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  const onBackPress = jest.fn();
  await openBankPage({ slug: '3d-secure', onPaymentSuccess, onBackPress });
  expect(frame()?.srcdoc).toContain('Örnek Banka');

  await say('mv-3d-received', 3000);
  await say('mv-3d-recieved', 1900);
  await say('mv-3d-recieved');
  expect(onPaymentSuccess).not.toHaveBeenCalled();
  await say('mv-3d-recieved', 3000);
  expect(onPaymentSuccess).toHaveBeenCalledTimes(1);
  expect(stack()).toBe('Checkout CheckoutLoading');

  end();
  await say('');
  expect(stack()).toBe('Checkout');
  expect(onBackPress).not.toHaveBeenCalled();
});

it('leaves only the outcome above the checkout', async () => {
  const onPaymentSuccess = () => navigationRef.navigate('CheckoutFailed', {});
  await openBankPage({ slug: '3d-secure', onPaymentSuccess });
  await say('mv-3d-recieved', 2000);
  expect(stack()).toBe('Checkout CheckoutFailed');
});

it('lets the wallet go on at once, and once', async () => {
  const onPaymentSuccess = jest.fn();
  await openBankPage({ slug: 'wallet-3d', onPaymentSuccess });
  await say('mv-3d-recieved');
  await say('mv-3d-recieved');
  expect(onPaymentSuccess).toHaveBeenCalledTimes(1);
  expect(stack()).toBe('Checkout BankVerification');
});

it.each([
  ['the icon', () => press('Geri')],
  ['the back key', () => fireEvent.keyUp(document.body, { key: 'Escape' })],
])(
  'calls the payment off when the user leaves by %s, also at the last moment',
  async (_, leave) => {
    const onPaymentSuccess = jest.fn();
    const onBackPress = jest.fn();
    await openBankPage({ slug: '3d-secure', onPaymentSuccess, onBackPress });
    await say('mv-3d-recieved', 1000);
    await leave();
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(stack()).toBe('Checkout');
    expect(onBackPress).toHaveBeenCalledTimes(1);
    expect(onPaymentSuccess).not.toHaveBeenCalled();
  },
);

it('shows an empty page in place of a malformed one', async () => {
  await openBankPage({ url: '%' });
  expect(frame()).toBeTruthy();
});
