import { askBackend } from '../test/askBackend';
import { createBackend } from './createBackend';

it('changes for a test what the app then reads', async () => {
  const backend = createBackend({ now: new Date('2027-03-15T22:30:00Z') });
  const turn = (name: string, body: object) =>
    askBackend(backend, undefined, 'POST', `_test/${name}`, body);
  const read = async (method: string, path: string) =>
    (await askBackend(backend, '1', method, path)).data;

  // In Türkiye that is the 16th already.
  expect((await turn('clock', { date: '2027-04-05' })).data).toMatch('2027-04-04T22:30');

  await turn('app-settings', { delivery: { generalInformation: { maxPaymentAtDoorAmount: 9 } } });
  const { generalInformation } = (await read('GET', 'mv/merchant/api/v1/tenant/app-settings'))
    .delivery;
  expect(generalInformation).toMatchObject({ maxPaymentAtDoorAmount: 9, isEatEarnAvailable: true });

  await turn('transaction', { userId: '1', amount: -12.5, title: 'Kiraz' });
  const history = 'pay/api/v1/wallet/summary-record-by-filter?startDate=2027-04-04T21:00:00Z';
  expect((await read('GET', history)).results).toMatchObject([
    { amount: 12.5, isIncoming: false, fromDescription: 'Kiraz' },
  ]);

  await turn('message', { userId: '1', title: 'Merhaba' });
  expect((await read('GET', 'pay/api/v1/notification/list'))[0]).toMatchObject({
    title: 'Merhaba',
    isViewed: false,
  });

  const shop = { id: 'luferi-kizilay', serviceFee: 5, paymentMethods: ['Cash'] };
  await turn('store', shop);
  expect(backend.world.stores.find(shop.id)).toMatchObject({
    serviceFee: 5,
    paymentMethods: [{ code: 'Cash' }],
  });
  expect((await turn('store', { id: shop.id, servicefee: 5 })).status).toBe(400);
});
