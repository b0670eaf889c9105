import { expect, test } from './journey';

test('people find an answer in the help centre', async ({ page, launch }) => {
  await launch({ user: '1', screen: ['HelpCenter'] });
  await page.getByText('Sıkça Sorulan Sorular').click();
  await page.getByRole('button', { name: 'Siparişlerim' }).click();

  await page.getByRole('button', { name: 'Ara' }).click();
  await page.getByPlaceholder('Ara').fill('kurye');
  await expect(page.getByText('Siparişimi iptal edebilir miyim?')).toBeHidden();
  await page.getByText('Siparişimi nasıl takip ederim?').click();
  await expect(page.getByText('Kurye yola çıkınca onu haritada izleyebilirsin.')).toBeVisible();
});
