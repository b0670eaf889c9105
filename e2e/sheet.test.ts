import type { Locator } from '@playwright/test';
import { setTimeout as sleep } from 'node:timers/promises';

import { KIZILAY } from '../test/places';
import { expect, test } from './journey';
import { drawBars, press } from './phone';

test.use({
  viewport: { width: 390, height: 560 },
  geolocation: KIZILAY,
});

const expectAbove = (row: Locator, button: Locator) =>
  expect
    .poll(async () => {
      const [upper, lower] = await Promise.all([row.boundingBox(), button.boundingBox()]);
      return upper && lower && upper.y + upper.height <= lower.y;
    })
    .toBe(true);

/** Runs in the page. Past its last control the keys reach the browser's own. */
function placeOfFocus() {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return 'browser';
  return focused.closest('[data-testid=bottom-sheet]') ? 'sheet' : 'page';
}

test('keys stay in an open sheet, and go on where it was opened', async ({ page, launch }) => {
  await launch({ user: '1' });
  // The place in the header; restaurants have it in their names.
  const place = { exact: true };
  await expect(page.getByText('Kızılay', place)).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  const sheet = page.getByTestId('bottom-sheet');
  const focused = page.locator(':focus');

  await page.keyboard.press('Tab');
  while (!(await focused.getByText('Kızılay', place).count())) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(sheet.getByRole('button', { name: 'Yeni Adres Ekle' })).toBeVisible();
  const places = new Set<string | undefined>();
  for (let press = 0; press < 12; press += 1) {
    await page.keyboard.press('Tab');
    places.add(await page.evaluate(placeOfFocus));
  }
  expect([...places]).toContain('sheet');
  expect([...places]).not.toContain('page');
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(focused.getByText('Kızılay', place)).toBeVisible();
});

test('the last row of a sheet can be scrolled above its buttons, each time it opens', async ({
  page,
  launch,
}) => {
  await launch({ user: '1' });
  const sheet = page.getByTestId('bottom-sheet');
  const lastRow = sheet.getByText('Anneannem');
  const button = sheet.getByRole('button', { name: 'Seçili Adresi Onayla' });

  for (const opening of ['first', 'second']) {
    await page.getByText('Kızılay').first().click();
    await expect(button, `the ${opening} time`).toBeInViewport();
    await lastRow.hover();
    await page.mouse.wheel(0, 2000);
    await expectAbove(lastRow, button);
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
    // The address takes one press a second.
    await sleep(1000);
  }
});

test('the answers to a long question stay in sight, and its text scrolls above them', async ({
  page,
  launch,
  backend: { world },
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  Object.assign(world.users.find('3') ?? {}, { isWallet: true });
  world.wallets.open('3');
  await launch({ user: '3', screen: ['DeleteAccount'] });
  await press(page, 'Devam Et');

  const sheet = page.getByTestId('bottom-sheet');
  const leave = sheet.getByRole('button', { name: 'Tamam' });
  await expect(leave).toBeInViewport({ ratio: 1 });
  await expect(sheet.getByRole('button', { name: 'Vazgeç' })).toBeInViewport({ ratio: 1 });
  const text = sheet.getByText(/müşteri hizmetleri ile iletişime geçebilirsin/);
  await text.hover();
  await page.mouse.wheel(0, 2000);
  await expectAbove(text, leave);
});

const store = { storeId: 'tombul-burger-kizilay', salesChannelId: '10' };
for (const { part, screen, opener, name } of [
  { part: 'a footer', opener: 'Kızılay', name: 'Yeni Adres Ekle' },
  {
    part: 'the button below lists',
    screen: 'UserInformation',
    opener: 'Doğum Tarihi',
    name: 'Onayla',
  },
  {
    part: 'the last of some rows',
    screen: 'RestaurantDetail',
    opener: 'Diğer Seçenekler',
    name: 'Restoran Bilgileri',
  },
]) {
  test(`${part} stands clear of the bar that the phone draws over a sheet`, async ({
    page,
    launch,
  }) => {
    const bar = 48;
    await drawBars(page, 24, bar);
    await launch({ user: '1', screen: screen ? [screen, store] : undefined });
    await page
      .getByText(opener)
      .or(page.getByLabel(opener))
      .locator('visible=true')
      .first()
      .click();
    const lowest = page.getByTestId('bottom-sheet').getByRole('button', { name });
    const spaceBelow = async () => {
      const box = await lowest.boundingBox();
      return box && (page.viewportSize()?.height ?? 0) - box.y - box.height;
    };
    await expect.poll(spaceBelow).toBeGreaterThanOrEqual(bar);
  });
}
