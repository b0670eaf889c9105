import { setTimeout as sleep } from 'node:timers/promises';

import { expect, test } from './journey';

test.use({
  viewport: { width: 390, height: 560 },
  geolocation: { latitude: 39.9208, longitude: 32.8541 },
});

/** Runs in the page. Past its last control the keys reach the browser's own. */
function placeOfFocus() {
  const focused = document.activeElement;
  if (!focused || focused === document.body) return 'browser';
  return focused.closest('[data-testid=bottom-sheet]') ? 'sheet' : 'page';
}

test('keys stay in an open sheet, and go on where it was opened', async ({ page, launch }) => {
  await launch({ user: '1' });
  await expect(page.getByText('Kızılay').first()).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  const sheet = page.getByTestId('bottom-sheet');
  const focused = page.locator(':focus');

  await page.keyboard.press('Tab');
  while (!(await focused.getByText('Kızılay').count())) await page.keyboard.press('Tab');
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
  await expect(focused.getByText('Kızılay')).toBeVisible();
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
    await expect
      .poll(async () => {
        const [row, first] = await Promise.all([lastRow.boundingBox(), button.boundingBox()]);
        return row && first && row.y + row.height <= first.y;
      })
      .toBe(true);
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
    // The address takes one press a second.
    await sleep(1000);
  }
});
