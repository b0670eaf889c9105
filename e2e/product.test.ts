import { expect, test } from './journey';
import { press } from './phone';

const PLACE = { storeId: 'tombul-burger-caferaga', salesChannelId: '10' };

test('a new user says where to deliver, and puts a meal together', async ({ page, launch }) => {
  await launch({ user: '3', screen: ['RestaurantDetail', PLACE] });
  await page.getByText('Tombul Menü').first().click();
  await press(page, /^Sepete Ekle/);
  await press(page, 'Tamam');

  await press(page, 'Yeni Adres Ekle');
  await page.getByText('İl, ilçe veya sokağını ara').click();
  await page.getByPlaceholder('İl, ilçe veya sokağını ara').fill('moda');
  await page.getByText(/^Moda Caddesi/).click();
  await expect(page.getByText(/^Caferağa, \d+$/)).toBeVisible();
  await press(page, 'Konumu Onayla');
  await page.getByLabel('Adres Başlığı').fill('Ev');
  await page.getByLabel('Daire No').fill('3');
  await press(page, 'Adresi Kaydet');

  // The product is still open.
  await press(page, 'Ekstra Malzemeler');
  await press(page, /^Cheddar/, 'checkbox');
  await press(page, /^Sepete Ekle +320,00 TL$/);
  await press(page, 'Sepete Git');

  // The mouse that ends the swipe opens no product.
  await expect(page.getByText('Sepetim').last()).toBeVisible();
  const line = page.getByRole('button', { name: /^Tombul Menü/ }).last();
  await line.hover();
  const { x = 0, y = 0 } = (await line.boundingBox()) ?? {};
  await page.mouse.move(x + 200, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 80, y + 20, { steps: 6 });
  await page.mouse.up();
  await page.getByText('Sil', { exact: true }).click();
  await expect(page.getByText('Sepetin boş')).toBeVisible();
});

test('what a product still lacks comes into view', async ({ page, launch }) => {
  await launch({
    user: '1',
    screen: ['RestaurantProduct', { ...PLACE, slug: 'tombul-burger-odd-plate' }],
  });
  // On a small phone the list that opens would lie below.
  await page.setViewportSize({ width: 390, height: 500 });
  await press(page, /^Sepete Ekle/);
  await expect(page.getByText('En az 1 seçim yapmalısın')).toBeInViewport();
  await expect(page.getByRole('button', { name: /^Baharat/ })).toBeInViewport();
});
