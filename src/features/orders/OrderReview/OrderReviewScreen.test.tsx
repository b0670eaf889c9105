import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const ORDER = '810005';
const ORDERS = 'mv/merchant/api/v1/orders';

const button = (name: string) => screen.getByRole('button', { name });
const rate = (question: string, stars: number) =>
  userEvent.click(screen.getByRole('radio', { name: `${question} ${stars}` }));

async function open(merchant: Merchant) {
  const backend = await openScreen('ProfileOrders', {}, { user: '1' });
  act(() => currentMerchant.write(merchant));
  await goTo('OrderReview', { orderId: ORDER, salesChannelCode: 'Delivery' });
  await settled();
  const rated = () => backend.sent.filter(({ url }) => url.endsWith(`update/${ORDER}`));
  return { ...backend, rated };
}

it.each<Merchant>(['Delivery', 'Split'])(
  'rates an order once, in the channel %s',
  async (merchant) => {
    const { world, faults, rated } = await open(merchant);
    await rate('Servis', 5);
    await rate('Lezzet', 2);
    await press('Yemek soğuktu', 'checkbox');
    await press('Değerlendir');
    expect(await screen.findByText('Eksik Alanlar Var')).toBeTruthy();
    await press('Tamam');
    expect(rated()).toHaveLength(0);

    await rate('Teslimat', 4);
    expect(screen.getByText(/^Değerlendirmen için teşekkür ederiz/)).toBeTruthy();
    await userEvent.type(screen.getByPlaceholderText('Yorumunuz'), 'Geç geldi');
    const letGo = faults.hold(`${ORDERS}/delivery-point`);
    await press('Değerlendir');
    // A second press would rate twice, and leave the page beneath as well.
    expect(button('Değerlendir').getAttribute('aria-disabled')).toBe('true');
    letGo();

    expect(await screen.findByText('Değerlendirmen için teşekkürler')).toBeTruthy();
    expect(stack()).toBe('ProfileOrders');
    expect(rated()).toHaveLength(1);
    const rating = world.orders.find('1', ORDER)?.rating;
    expect(rating?.comment).toBe('Geç geldi');
    expect(rating?.pointInfoV2Detail).toMatchObject([
      { code: 'service', point: 5, pointInfoV2SubDetail: [] },
      { code: 'flavor', point: 2, pointInfoV2SubDetail: [{ name: 'Yemek soğuktu' }] },
      { code: 'delivery', point: 4 },
    ]);
  },
);

it('knows a rating whose answer got lost, and one that never arrived', async () => {
  const { faults, rated } = await open('Delivery');
  for (const question of ['Servis', 'Lezzet', 'Teslimat']) await rate(question, 5);
  faults.add({ path: `${ORDERS}/delivery-point-info-update`, hangUp: true });
  await press('Değerlendir');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();

  faults.add({ path: `${ORDERS}/delivery-point-info-update`, loseAnswer: true });
  await press('Değerlendir');
  expect(await screen.findByText('Değerlendirmen için teşekkürler')).toBeTruthy();
  expect([stack(), rated().length]).toEqual(['ProfileOrders', 2]);
});

it('sends nothing without questions, and asks for them again', async () => {
  await openScreen(
    'OrderReview',
    { orderId: ORDER },
    {
      user: '1',
      prepare: ({ faults }) => faults.add({ path: `${ORDERS}/delivery-point-info`, status: 500 }),
    },
  );
  expect(screen.queryByRole('button', { name: 'Değerlendir' })).toBeNull();
  await press('Tekrar Dene');
  expect(await screen.findByRole('radio', { name: 'Teslimat 5' })).toBeTruthy();
});

it('asks also what the back end gives no title', async () => {
  const data = [{ code: 'service', title: null, question: 'Serviste neyi beğenmedin?' }];
  const { faults } = await openScreen('ProfileOrders', {}, { user: '1' });
  faults.add({ path: `${ORDERS}/delivery-point-info`, status: 200, body: { data } });
  await goTo('OrderReview', { orderId: ORDER });
  await settled();
  await rate('Serviste neyi beğenmedin?', 5);
  await press('Değerlendir');
  expect(await screen.findByText('Değerlendirmen için teşekkürler')).toBeTruthy();
});
