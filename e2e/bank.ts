import { expect, type Page } from '@playwright/test';

type Answer = 'Onayla' | 'Reddet';

/** A button of the bank's page, on which a payment is confirmed. */
export const bankButton = (page: Page, name: Answer = 'Onayla') =>
  page.frameLocator('iframe').getByRole('button', { name });

/** Presses it once people can see it: until then the browser drops every tap on a frame. */
export async function answerBank(page: Page, name: Answer = 'Onayla'): Promise<void> {
  const button = bankButton(page, name);
  const paints = () => button.evaluate(() => performance.getEntriesByType('paint').length);
  await expect(async () => expect(await paints()).toBeGreaterThan(0)).toPass();
  await button.click();
}
