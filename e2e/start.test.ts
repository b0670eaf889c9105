import { expect, test } from './journey';

test('the app reads the channels from the back end', async ({ page, backend }) => {
  void backend;
  await page.goto('/');
  await expect(page.getByText('Dorvel')).toBeVisible();
});
