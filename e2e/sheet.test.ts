import { setTimeout as sleep } from 'node:timers/promises';

import { expect, test } from './journey';

test.use({
  viewport: { width: 390, height: 560 },
  geolocation: { latitude: 39.9208, longitude: 32.8541 },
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
