import { act, screen } from '@testing-library/react';

import { fetchBasket } from '#/features/basket/data/basket';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { Toast } from '#/ui/Toast/Toast';
import { arriveLate, connectAsUser } from '#test/connect';
import { turn } from '#test/openScreen';
import { renderWithApp } from '#test/render';

import { chooseAtDoor } from './rules/paymentChoice';
import type { AddOrderRequest } from './data/addOrder';
import { type PaymentBody, paymentChoice } from './data/paymentChoice';
import { lookForOrder } from './orderInDoubt';
import { placeOrder } from './placeOrder';

const ORDERS = 'mv/merchant/api/v1/orders';
const ADD_ORDER = `${ORDERS}/add-order`;

const requestOf = (salesChannelId: string, payment: PaymentBody = {}): AddOrderRequest => ({
  order: {
    addressId: '101',
    salesChannelId,
    contactlessDelivery: false,
    dontPressDoorbell: false,
    orderNote: '',
    orderMode: salesChannelId === '10' ? null : '1',
    location: { lat: '39.9208', lng: '32.8541' },
    paymentTypeIdList: [payment.payByCc ? '1' : '2'],
    preOrderId: `${salesChannelId} ${Object.keys(payment).join()}`,
  },
  payment,
});

const card = {
  ccHolderName: 'Deniz',
  ccNo: '4242424242424242',
  expiryMonth: '12',
  expiryYear: '2040',
  cvv: '123',
  is3D: true,
};

test('orders that got lost one after the other are looked for as one', async () => {
  jest.useFakeTimers();
  const { faults, sent } = connectAsUser();
  faults.add({ path: ADD_ORDER, hangUp: true, times: 3 });
  for (let presses = 0; presses < 3; presses += 1) {
    expect(await placeOrder(requestOf('10'), 'Delivery')).toEqual({ state: 'unknown' });
    await jest.advanceTimersByTimeAsync(100);
  }
  sent.length = 0;
  await jest.advanceTimersByTimeAsync(2000);
  // The running ones, and the others.
  expect(sent).toHaveLength(2);
});

test.each<[string, Merchant, AddOrderRequest, number]>([
  ['have ordered in another channel', 'Pickup', requestOf('20'), 2],
  ['are at their bank for another try', 'Delivery', requestOf('10', { payByCc: card }), 1],
])('an order that is placed late is told of when people %s', async (_, merchant, next, count) => {
  const backend = connectAsUser();
  const { faults, world } = backend;
  const before = world.orders.of('1').length;
  for (const channel of ['Delivery', 'Pickup']) {
    await turn(backend, 'basket', { userId: '1', channel });
  }
  renderWithApp(<Toast position="top" />);
  currentMerchant.write('Delivery');
  faults.add({ path: ADD_ORDER, hangUp: true });
  const lost = await act(() => placeOrder(requestOf('10'), 'Delivery'));
  expect(lost.state).toBe('unknown');

  currentMerchant.write(merchant);
  paymentChoice.change((now) => chooseAtDoor(now, 'Cash'));
  const other = await act(() => placeOrder(next, merchant));
  expect(other.state).toBe('done');

  await arriveLate(backend, ADD_ORDER);
  expect(world.orders.of('1')).toHaveLength(before + count);
  await act(() => fetchBasket('10'));
  await screen.findByText('Siparişin Alındı');
  // What people have chosen in another channel is for another order.
  const isKept = merchant !== 'Delivery';
  expect(paymentChoice.read().config.doorPaymentType === 'Cash').toBe(isKept);
});

test.each([false, true])(
  'who looks while another look ends the doubt hears of no order that was never placed (lost: %s)',
  async (hangUp) => {
    const backend = connectAsUser();
    await turn(backend, 'basket', { userId: '1', channel: 'Delivery' });
    backend.faults.add({ path: ADD_ORDER, hangUp: true });
    await act(() => placeOrder(requestOf('10'), 'Delivery'));
    backend.faults.add({ path: ADD_ORDER });
    backend.faults.add({ path: ORDERS, delay: 300, times: 2 });
    backend.faults.add({ path: ORDERS, delay: 600, hangUp, times: 2 });
    const { order, payment } = requestOf('10');
    await act(() => placeOrder({ order: { ...order, preOrderId: 'next' }, payment }, 'Delivery'));
    expect(await act(() => lookForOrder('10'))).toBe('not found');
  },
);
