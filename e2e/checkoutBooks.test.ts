import type { Page } from '@playwright/test';

import type { Backend } from '../backend/createBackend';
import type { Fault } from '../backend/core/faults';
import { toLira, userAccount } from '../backend/wallet/ledger';
import { KIZILAY } from '../test/places';
import { answerBank, bankButton } from './bank';
import { expect, test } from './journey';
import { fillBasket, onTop, openScreen, press } from './phone';

test.use({ geolocation: KIZILAY });

const ADD_ORDER = 'mv/merchant/api/v1/orders/add-order';
const BANK_SAYS_YES = '**/pay/masterpass/return';
/** What the basket costs, in lira. */
const PRICE = 330;

async function byCode(page: Page) {
  await page.getByLabel('Doğrulama Kodu').fill('123456');
  await press(page, 'Onayla');
}

interface Way {
  choose: (page: Page) => Promise<void>;
  confirm?: (page: Page) => Promise<void>;
  /** The back end asks for the confirmation itself, and gets the order again. */
  isAskedFirst?: boolean;
  isByNetwork?: boolean;
}

const card = (name: RegExp) => (page: Page) => onTop(page, name, 'radio').click();

/** Deniz's ways to pay: two cards of the same name are kept in two places. */
const WAYS: Record<string, Way> = {
  // The app has chosen it by itself.
  'the wallet': { choose: async () => undefined },
  'a saved card': { choose: card(/^Maaş kartım/), confirm: answerBank, isAskedFirst: true },
  'a card of the network': { choose: card(/^Maaş +\d/), isByNetwork: true },
  'one that asks for a code': { choose: card(/^Kodlu/), confirm: byCode, isByNetwork: true },
  'one that asks the bank': { choose: card(/^Güvenli/), confirm: answerBank, isByNetwork: true },
};

/** All that has to do with money and orders, as the back end has it. */
const booksOf = ({ world }: Backend) => ({
  orders: world.orders.of('1').length,
  wallet: toLira(world.ledger.balance('Wallet', userAccount('1'))),
  network: world.masterpass.takings.length,
});

/** Deniz, or somebody else, has filled the basket again, and chosen how to pay for it. */
async function goToCheckout(page: Page, backend: Backend, { choose }: Way, userId = '1') {
  await fillBasket(backend, { userId });
  await openScreen(page, 'Checkout');
  await press(page, 'Seç/Değiştir');
  await choose(page);
  await press(page, 'Seçimi Uygula');
}

const isPlaced = (page: Page) =>
  page.getByText('🚀 Siparişin Alındı').locator('visible=true').waitFor();

interface Trouble {
  fault: Partial<Fault>;
  /** What people do until they know that they have ordered. */
  goOn: (page: Page, way: Way) => Promise<void>;
}

const TROUBLES: Record<string, Trouble> = {
  'whose request gets lost is placed by the next press': {
    fault: { hangUp: true },
    goOn: async (page) => {
      await page.getByText(/Beklenmeyen bir hata oluştu/).waitFor();
      await press(page, 'Siparişi Oluştur');
      await isPlaced(page);
    },
  },
  'whose answer gets lost is told of': {
    fault: { loseAnswer: true },
    goOn: async (page) => {
      const orders = page.getByRole('heading', { name: 'Siparişlerim', exact: true });
      await orders.locator('visible=true').waitFor();
    },
  },
  'with a slow answer waits for who comes back': {
    fault: { answerDelay: 5000 },
    goOn: async (page, { isAskedFirst }) => {
      // Until then people see what their bank has told them, and may call it off.
      if (isAskedFirst) await page.getByText('Siparişin onaylanıyor, lütfen bekle!').waitFor();
      await page.keyboard.press('Escape');
      await openScreen(page, 'Checkout');
      await isPlaced(page);
    },
  },
};

for (const [what, { fault, goOn }] of Object.entries(TROUBLES)) {
  test(`an order ${what}, and is paid once`, async ({ page, launch, backend }) => {
    backend.world.cardNetwork.open('905551112233', true);
    const loseOrder = () => backend.faults.add({ path: ADD_ORDER, ...fault });
    await launch({ user: '1' });
    await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();

    for (const [name, way] of Object.entries(WAYS)) {
      await test.step(name, async () => {
        await goToCheckout(page, backend, way);
        const before = booksOf(backend);
        if (!way.isAskedFirst) loseOrder();
        const isSent = page.waitForRequest(`**/${ADD_ORDER}`);
        await press(page, 'Siparişi Oluştur');
        if (way.isAskedFirst) {
          await bankButton(page).waitFor();
          loseOrder();
        }
        await way.confirm?.(page);
        // Until then people can call it off.
        await isSent;
        await goOn(page, way);
        expect(booksOf(backend)).toEqual({
          orders: before.orders + 1,
          wallet: before.wallet - (name === 'the wallet' ? PRICE : 0),
          network: before.network + (way.isByNetwork ? 1 : 0),
        });
      });
    }
  });
}

test('who has left a silent bank is asked before they pay again, and its late yes orders', async ({
  page,
  launch,
  backend,
}) => {
  backend.world.cardNetwork.open('905551112233', true);
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  await page.route(BANK_SAYS_YES, async (route) => {
    await isAnswered;
    await route.continue();
  });
  await launch({ user: '1' });
  await expect(page.getByText('Bugün canın ne çekiyor?')).toBeVisible();
  const before = booksOf(backend);
  await goToCheckout(page, backend, { choose: card(/^Güvenli/) });
  await press(page, 'Siparişi Oluştur');
  await Promise.all([page.waitForRequest(BANK_SAYS_YES), answerBank(page)]);
  await press(page, 'Geri');

  await press(page, 'Siparişi Oluştur');
  await page.getByText('Ödemen Henüz Sonuçlanmadı').waitFor();
  await press(page, 'Vazgeç');
  answer();
  await isPlaced(page);
  expect(booksOf(backend)).toEqual({
    ...before,
    orders: before.orders + 1,
    network: before.network + 1,
  });
});

test('who has closed the app without a connection hears of their order when they are back', async ({
  page,
  launch,
  backend,
}) => {
  await launch({ user: '1' });
  const before = booksOf(backend);
  await goToCheckout(page, backend, { choose: async () => undefined });
  backend.faults.add({ path: ADD_ORDER, loseAnswer: true });
  backend.faults.add({ path: 'mv/', hangUp: true, times: Infinity });
  await press(page, 'Siparişi Oluştur');
  await page.getByText(/Beklenmeyen bir hata oluştu/).waitFor();

  backend.faults.clear();
  await page.reload();
  await page.locator('[aria-live=polite]').getByText('Siparişin Alındı').waitFor();
  expect(booksOf(backend)).toEqual({
    ...before,
    orders: before.orders + 1,
    wallet: before.wallet - PRICE,
  });
});

test('what the network has taken pays for the order also after the app was closed', async ({
  page,
  launch,
  backend,
}) => {
  backend.world.cardNetwork.open('905551112233', true);
  await launch({ user: '1' });
  const before = booksOf(backend);
  const choose = card(/^Maaş +\d/);
  await goToCheckout(page, backend, { choose });
  backend.faults.add({ path: ADD_ORDER, hangUp: true });
  await press(page, 'Siparişi Oluştur');
  await page.getByText(/Beklenmeyen bir hata oluştu/).waitFor();

  await page.reload();
  await openScreen(page, 'Checkout');
  await page
    .getByText(/^Maaş +\d/)
    .locator('visible=true')
    .waitFor();
  // Another way is asked about first: the wallet would pay a second time.
  await press(page, 'Seç/Değiştir');
  await onTop(page, /Veskopay bakiyemi/, 'switch').click();
  await press(page, 'Seçimi Uygula');
  await press(page, 'Siparişi Oluştur');
  await page.getByText('Siparişin Ödemesi Alındı').waitFor();
  await press(page, 'Vazgeç');
  await press(page, 'Seç/Değiştir');
  await choose(page);
  await press(page, 'Seçimi Uygula');
  await press(page, 'Siparişi Oluştur');
  await isPlaced(page);
  expect(booksOf(backend)).toEqual({
    ...before,
    orders: before.orders + 1,
    network: before.network + 1,
  });
});

test('who has closed the app before the network answered is asked before they pay again', async ({
  page,
  launch,
  backend,
}) => {
  backend.world.cardNetwork.open('905551112233', true);
  await launch({ user: '1' });
  const before = booksOf(backend);
  const choose = card(/^Maaş +\d/);
  await goToCheckout(page, backend, { choose });
  await page.route('**/network/pay', () => undefined, { times: 1 });
  await Promise.all([page.waitForRequest('**/network/pay'), press(page, 'Siparişi Oluştur')]);

  // A phone ends the app at once. The browser first breaks its requests off, and the app hears of it.
  const key = 'mmkv.default\\NetworkAskedAt';
  const askedAt = await page.evaluate((name) => localStorage.getItem(name), key);
  expect(askedAt).toBeTruthy();
  await page.reload();
  await page.evaluate(([name, value]) => localStorage.setItem(name, value), [
    key,
    askedAt ?? '',
  ] as const);
  await goToCheckout(page, backend, { choose });
  await press(page, 'Siparişi Oluştur');
  await page.getByText('Ödemen Henüz Sonuçlanmadı').waitFor();
  await press(page, 'Yeniden Sipariş Ver');
  await isPlaced(page);
  expect(booksOf(backend)).toEqual({
    ...before,
    orders: before.orders + 1,
    network: before.network + 1,
  });
});

/** Signs in by telephone number, from the start page. */
async function signIn(page: Page, phoneNumber: string) {
  await openScreen(page, 'Signup');
  await page.getByLabel('Telefon Numaran*').fill(phoneNumber);
  await press(page, 'Devam Et');
  await page.getByLabel(/1\/6$/).fill('123456');
  await press(page, 'Onayla');
  await page.getByText('Bugün canın ne çekiyor?').locator('visible=true').waitFor();
}

async function signOut(page: Page) {
  await openScreen(page, 'Settings');
  await press(page, 'Çıkış Yap');
  await press(page, 'Evet');
  await page.getByText('Bugün canın ne çekiyor?').locator('visible=true').waitFor();
}

test.describe('what the network has taken for an order that got lost', () => {
  const choose = card(/^Maaş +\d/);

  test.beforeEach(async ({ page, launch, backend }) => {
    backend.world.cardNetwork.open('905551112233', true);
    await launch({ user: '1' });
    await goToCheckout(page, backend, { choose });
    backend.faults.add({ path: ADD_ORDER, hangUp: true });
    await press(page, 'Siparişi Oluştur');
    await page.getByText(/Beklenmeyen bir hata oluştu/).waitFor();
  });

  test('pays for it once the same person is back whose session had ended', async ({
    page,
    backend,
  }) => {
    const before = booksOf(backend);
    backend.world.sessions.expireAll();
    await page.reload();
    await page.getByText(/Lütfen tekrar giriş yap/).waitFor();
    await signIn(page, '5551112233');
    await goToCheckout(page, backend, { choose });
    await press(page, 'Siparişi Oluştur');
    await isPlaced(page);
    expect(booksOf(backend)).toEqual({ ...before, orders: before.orders + 1 });
  });

  test('is asked about after a sign-out, but nobody else hears of it', async ({
    page,
    backend,
  }) => {
    await signOut(page);
    await signIn(page, '5554445566');
    await goToCheckout(page, backend, { choose }, '2');
    await press(page, 'Siparişi Oluştur');
    await isPlaced(page);
    await signOut(page);

    await signIn(page, '5551112233');
    const before = booksOf(backend);
    await goToCheckout(page, backend, { choose });
    await press(page, 'Siparişi Oluştur');
    await page.getByText('Ödemen Henüz Sonuçlanmadı').waitFor();
    expect(booksOf(backend)).toEqual(before);
  });
});
