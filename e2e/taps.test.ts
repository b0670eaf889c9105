import type { Page } from '@playwright/test';

import type { Backend } from '../backend/createBackend';
import { CHANNEL_IDS } from '../backend/tenant/tenant';
import { userAccount } from '../backend/wallet/ledger';
import { OrderStatusCodeEnum as Status } from '../src/services/enums/orderEnums';
import { KIZILAY } from '../test/places';
import { tap } from './finger';
import { expect, test } from './journey';
import { fillBasket, onTop, openScreen, press } from './phone';

test.use({ geolocation: KIZILAY });

const DENIZ = { kind: 'user', userId: '1', deviceId: '' } as const;
const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';

const orders = ({ world }: Backend) => world.orders.of('1').length;
const friendsMoney = ({ world }: Backend) =>
  world.ledger.balance('Wallet', userAccount('2')) / 1000;
const instructions = ({ world }: Backend) => (world.wallets.find('1')?.instruction ? 1 : 0);

interface Way {
  /** To the page with the button that is tapped more often than meant. */
  open: (page: Page, backend: Backend) => Promise<unknown>;
  tapped: string | RegExp;
  /** What then lies at its place. */
  final: string;
  /** Counts what has been bought, sent or arranged. */
  books: (backend: Backend) => number;
  /** What a single tap was to bring about, and no more. */
  isDone?: (page: Page, backend: Backend) => Promise<void>;
}

async function chooseOffer(page: Page, backend: Backend, tab: string, name: RegExp) {
  // Without the offer of the last time.
  await page.reload();
  await fillBasket(backend);
  await openScreen(page, 'Checkout');
  await page.getByText('Kampanya veya kupon seç').click();
  await press(page, tab, 'tab');
  await press(page, name);
}

/** The offer counts for the basket, which is as it was. */
const isApplied =
  (text: string) =>
  async (page: Page, { world }: Backend) => {
    await expect(page.getByText(text).locator('visible=true')).toBeVisible();
    const lines = world.carts.find(DENIZ, CHANNEL_IDS.Delivery)?.lines;
    expect(lines?.map(({ quantity }) => quantity)).toEqual([1, 1]);
  };

const ways: Record<string, Way> = {
  'the basket': {
    open: async (page, backend) => {
      await fillBasket(backend);
      await openScreen(page, 'Basket');
    },
    tapped: 'Devam Et',
    final: 'Siparişi Oluştur',
    books: orders,
  },
  'a transfer that has failed': {
    open: async (page, backend) => {
      await openScreen(page, 'WalletIntraMoney');
      await page.getByRole('textbox', { name: /Telefon Numarası/ }).fill('5554445566');
      await page.getByLabel(/Tutar Gir/).fill('10');
      await press(page, 'Gönder');
      backend.faults.add({ path: TRANSFER, status: 400, body: { message: 'Olmadı' } });
      await tap(page, onTop(page, 'Onayla ve Gönder'));
    },
    tapped: 'Tekrar Dene',
    final: 'Onayla ve Gönder',
    books: friendsMoney,
  },
  'a coupon': {
    open: (page, backend) => chooseOffer(page, backend, 'Kuponlar', /TOMBUL50|Tombul/),
    tapped: 'Kuponu Uygula',
    final: 'Siparişi Oluştur',
    books: orders,
    isDone: isApplied('Kupon Uygulandı'),
  },
  'a campaign': {
    open: (page, backend) => chooseOffer(page, backend, 'Kampanyalar', /^Burger Günleri/),
    tapped: 'Kampanyayı Uygula',
    final: 'Siparişi Oluştur',
    books: orders,
    isDone: isApplied('Kampanya Uygulandı'),
  },
  'the choice of a card': {
    open: async (page) => {
      await openScreen(page, 'WalletCreateAutomaticInstruction');
      await page.getByLabel('Tutar Belirle').first().fill('200');
      await page.getByLabel('Tutar Belirle').last().fill('50');
      await press(page, /\*{4}/);
    },
    tapped: 'Seçimi Uygula',
    final: 'Onayla',
    books: instructions,
  },
};

for (const [name, { open, tapped, final, books, isDone }] of Object.entries(ways)) {
  test(`a finger that taps on after ${name} spends nothing, and a deliberate tap does`, async ({
    page,
    launch,
    backend,
  }) => {
    const before = books(backend);
    await launch({ user: '1' });
    for (const pauses of [[80], [1000], [700, 700]]) {
      await open(page, backend);
      await tap(page, onTop(page, tapped), pauses);
      await expect(onTop(page, final), `pauses of ${pauses}`).toBeEnabled();
      expect(books(backend), `pauses of ${pauses}`).toBe(before);
      await isDone?.(page, backend);
    }
    await tap(page, onTop(page, final));
    await expect.poll(() => books(backend)).toBe(before + 1);
  });
}

test('a finger that taps on while the checkout loads orders nothing', async ({
  page,
  launch,
  backend,
}) => {
  const before = orders(backend);
  await launch({ user: '1' });
  await fillBasket(backend);
  await openScreen(page, 'Basket');
  await expect(onTop(page, 'Devam Et')).toBeEnabled();
  backend.faults.add({ path: 'mv/', delay: 700, times: 99 });
  await tap(page, onTop(page, 'Devam Et'), Array(9).fill(300));
  await expect(onTop(page, 'Siparişi Oluştur')).toBeEnabled();
  expect(orders(backend)).toBe(before);
});

test('a finger that taps on after “order again” orders nothing', async ({
  page,
  launch,
  backend,
}) => {
  const before = orders(backend);
  const last = backend.world.orders.of('1').find(({ status }) => status === Status.Delivered);
  const order = { orderId: last?.orderId, merchant: 'Delivery' };
  await launch({ user: '1' });
  for (const pause of [80, 700, 1000]) {
    await openScreen(page, 'OrderDetail', order);
    await tap(page, onTop(page, 'Siparişi Tekrarla'), [pause, pause]);
    await expect(onTop(page, /^(Devam Et|Siparişi Oluştur)$/)).toBeEnabled();
    expect(orders(backend), `pauses of ${pause}`).toBe(before);
  }
});

test('a double tap in a list touches nothing but what it was meant for', async ({
  page,
  launch,
  backend,
}) => {
  const { carts, stores } = backend.world;
  await launch({ user: '1', screen: ['FavoriteRestaurants', { fromScreen: 'Delivery' }] });
  for (const pause of [80, 1000]) {
    await tap(page, page.getByRole('checkbox').locator('visible=true').first(), [pause]);
  }
  await expect(page.getByRole('checkbox').locator('visible=true')).toHaveCount(3);
  expect(stores.favourites.of(DENIZ, CHANNEL_IDS.Delivery)).toHaveLength(3);

  const store = { storeId: 'tombul-burger-kizilay', salesChannelId: CHANNEL_IDS.Delivery };
  await openScreen(page, 'RestaurantDetail', store);
  const product = onTop(page, /^Soğan Halkası/);
  await product.evaluate((row) => row.scrollIntoView({ block: 'end' }));
  await tap(page, product, [300]);
  await expect(onTop(page, /^Sepete Ekle/)).toBeVisible();
  expect(carts.find(DENIZ, CHANNEL_IDS.Delivery)).toBeUndefined();

  // What is tapped in a row is meant each time.
  await tap(page, onTop(page, 'Artır'), [80, 80, 80, 80]);
  await expect(onTop(page, /^Sepete Ekle +570,00 TL$/)).toBeVisible();
});
