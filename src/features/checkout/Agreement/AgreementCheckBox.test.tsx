import { act, screen, waitFor } from '@testing-library/react';

import { setSelectCouponCode } from '#/features/basket/data/selectedOffer';
import { stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

const CONTRACTS = 'mv/merchant/api/v1/tenant/contract-settings-for-checkout';
const packaged = { products: ['tombul-burger-menu', 'tombul-burger-water'] };

const shown = () => document.querySelector('iframe')?.srcdoc ?? '';

test('an order with packaged products waits until its contracts are accepted', async () => {
  await openScreen('Checkout', undefined, { user: '1', basket: packaged });
  await press('Siparişi Oluştur');
  await screen.findByText(/kabul edin\.$/);
  expect(stack()).toBe('Checkout');

  await press('Ön Bilgilendirme Metni, Mesafeli Satış Sözleşmesi', 'checkbox');
  expect(screen.queryByText(/kabul edin\.$/)).toBeNull();
  await press('Siparişi Oluştur');
  await waitFor(() => expect(stack()).toContain('CheckoutSuccess'));
});

test('the contracts name the price that is to be paid now, also after they could not be had', async () => {
  await openScreen('Checkout', undefined, {
    user: '1',
    basket: packaged,
    prepare: ({ faults }) => faults.add({ path: CONTRACTS, status: 500, times: 2 }),
  });
  await press('Mesafeli Satış Sözleşmesi', 'link');
  await screen.findByText('Beklenmeyen bir hata oluştu. Lütfen tekrar deneyin.');
  await press('Mesafeli Satış Sözleşmesi', 'link');
  await waitFor(() => expect(shown()).toContain('310 TL'));

  act(() => setSelectCouponCode('HEPSI15'));
  await screen.findAllByText('263,50 TL');
  await press('Mesafeli Satış Sözleşmesi', 'link');
  await waitFor(() => expect(shown()).toContain('263.5 TL'));
});

test('an order of fresh food needs none', async () => {
  const { sent } = await openScreen('Checkout', undefined, { user: '1', basket: true });
  expect(screen.queryByRole('link')).toBeNull();
  expect(sent.filter(({ url }) => url === CONTRACTS)).toEqual([]);
});
