import { fireEvent, screen, waitFor, within } from '@testing-library/react';

import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { renderHookWithApp } from '#test/render';

import { useSelectCampaignCode, useSelectCouponCode } from '#/features/basket/data/selectedOffer';

const COFFEE = 'Gel Al Kahvende %15';
const ADD = 'mv/merchant/api/v1/coupon/create-coupon';
const typeCode = (code: string) =>
  fireEvent.change(screen.getByPlaceholderText('Kupon Kodu'), { target: { value: code } });
const chosen = () => [
  renderHookWithApp(useSelectCampaignCode).result.current,
  renderHookWithApp(useSelectCouponCode).result.current,
];

it('chooses one campaign or one coupon for an order, and takes it back', async () => {
  await openScreen('SearchRestaurant', {}, { user: '1' });
  const openList = async (isCoupon: boolean) => {
    await goTo('CampaignsAndCoupons', {
      fromPage: 'Checkout',
      isCoupon,
      campaignIds: ['50101'],
      couponCodes: ['TOMBUL50'],
    });
    await screen.findByText(isCoupon ? 'Tombul Burger’de 50 TL' : 'Burger Günleri');
  };

  await openList(false);
  await press('Uygula');
  expect(stack()).toBe('SearchRestaurant');
  expect(chosen()).toEqual(['50101', null]);

  await openList(true);
  await press('Uygula');
  expect(chosen()).toEqual([null, 'TOMBUL50']);

  await openList(true);
  await press('Kaldır');
  expect(chosen()).toEqual([null, null]);
});

it('lists two coupons that share an id, and uses the one that people open', async () => {
  const { world } = await openScreen('SearchRestaurant', {}, { user: '1' });
  world.coupons.give('1', 'HOSGELDIN');
  const [first, second] = ['TOMBUL50', 'HOSGELDIN'].map((code) => world.coupons.find(code));
  Object.assign(second ?? {}, { id: first?.id });
  await goTo('CampaignsAndCoupons', { isCoupon: true });
  expect(await screen.findByText('Tombul Burger’de 50 TL')).toBeTruthy();
  await press(/Hoş Geldin Kuponu/);
  await press('Kuponu Uygula');
  expect(chosen()).toEqual([null, 'HOSGELDIN']);
});

it('adds a coupon by its code, whatever its capitals, and says why another is refused', async () => {
  const { sent } = await openScreen('CampaignsAndCoupons', { isCoupon: true }, { user: '1' });
  await press('Kupon Ekle');
  typeCode('gec');
  const add = screen.getByRole('button', { name: 'Kuponu Ekle' });
  expect(add.getAttribute('aria-disabled')).toBe('true');
  typeCode('gecenyaz');
  await press('Kuponu Ekle');
  expect(await screen.findByText('Bu kuponun süresi dolmuş.')).toBeTruthy();

  typeCode('hosgeldin');
  expect(screen.queryByText('Bu kuponun süresi dolmuş.')).toBeNull();
  await press('Kuponu Ekle');
  expect(await screen.findByText('Hoş Geldin Kuponu')).toBeTruthy();
  expect(sent.filter(({ url }) => url === ADD).at(-1)?.body).toMatchObject({
    couponCode: 'HOSGELDIN',
    salesChannel: '10',
  });
});

it('shows a coupon that the user holds already, also one of another channel', async () => {
  const { world } = await openScreen('CampaignsAndCoupons', { isCoupon: true }, { user: '1' });
  world.coupons.give('1', 'KAHVEGEL');
  await press('Kupon Ekle');
  typeCode('KAHVEGEL');
  await press('Kuponu Ekle');
  expect(await screen.findByText('Bu kupon zaten hesabında.')).toBeTruthy();
  expect(await screen.findByText(COFFEE)).toBeTruthy();
});

it('says that a coupon could not be added', async () => {
  const { faults } = await openScreen('CampaignsAndCoupons', { isCoupon: true }, { user: '1' });
  faults.add({ path: ADD, hangUp: true });
  await press('Kupon Ekle');
  typeCode('HOSGELDIN');
  await press('Kuponu Ekle');
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
});

it.each([
  ['got lost', { loseAnswer: true }],
  ['is empty', { text: '{}' }],
])('says that a coupon was added although the answer %s', async (_, fault) => {
  const { faults } = await openScreen('CampaignsAndCoupons', { isCoupon: true }, { user: '1' });
  faults.add({ ...fault, path: ADD });
  await press('Kupon Ekle');
  typeCode('kahvegel');
  await press('Kuponu Ekle');
  expect(await screen.findByText('Kupon başarıyla eklendi.')).toBeTruthy();
  expect(await screen.findByText(COFFEE)).toBeTruthy();
  await waitFor(() => expect(screen.queryByPlaceholderText('Kupon Kodu')).toBeNull());
});

it('keeps a code’s popup from coming back above another page', async () => {
  const { faults } = await openScreen('CampaignsAndCoupons', { isCoupon: true }, { user: '1' });
  await press('Kupon Ekle');
  typeCode('GECENYAZ');
  const letGo = faults.hold(ADD);
  await press('Kuponu Ekle');
  // What is shown on the way to a page belongs to that one.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await goTo('HelpCenter');
  letGo();
  expect(await screen.findByText('Bu kuponun süresi dolmuş.')).toBeTruthy();
  await waitFor(() => expect(screen.queryByPlaceholderText('Kupon Kodu')).toBeNull());
});

it.each([
  ['1', 1],
  [undefined, 0],
])('follows a link that adds a coupon for user %s', async (user, popups) => {
  await openScreen('SearchRestaurant', {}, { user });
  const follow = async () => {
    await goTo('CampaignsAndCoupons', { isCoupon: 'TRUE', addCouponOrQr: 'true' });
    await waitFor(() =>
      expect(screen.queryAllByPlaceholderText('Kupon Kodu')).toHaveLength(popups),
    );
  };
  await follow();
  if (popups === 0) return;
  await press('Vazgeç');
  await waitFor(() => expect(screen.queryByPlaceholderText('Kupon Kodu')).toBeNull());
  await follow();
});

it('opens a channel’s campaigns on the tab that a link asks for', async () => {
  await openScreen('CampaignsAndCoupons', { addCouponOrQr: 'true' }, { channel: 'Pickup' });
  const [active] = screen.getAllByRole('tab', { selected: true }).slice(-1);
  expect(within(active!).getByText('Restoranda')).toBeTruthy();
});
