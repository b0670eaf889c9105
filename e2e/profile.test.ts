import { expect, test } from './journey';
import { press } from './phone';

test('people find an answer in the help centre', async ({ page, launch }) => {
  await launch({ user: '1', screen: ['HelpCenter'] });
  await page.getByText('Sıkça Sorulan Sorular').click();
  await press(page, 'Siparişlerim');

  await press(page, 'Ara');
  await page.getByPlaceholder('Ara').fill('kurye');
  await expect(page.getByText('Siparişimi iptal edebilir miyim?')).toBeHidden();
  await page.getByText('Siparişimi nasıl takip ederim?').click();
  await expect(page.getByText('Kurye yola çıkınca onu haritada izleyebilirsin.')).toBeVisible();
});

test('people talk to live support, also after their connection broke', async ({
  page,
  launch,
  backend,
}) => {
  await launch({ user: '1', screen: ['HelpCenter'] });
  await page.getByText('Canlı Destek').click();
  await press(page, 'Param ne zaman iade edilir?');
  await expect(page.getByRole('link', { name: 'yardım sayfamızda' })).toBeVisible();

  backend.world.chats.broadcast(undefined);
  await expect(page.getByText('İnternet Bağlantısı Yok')).toBeVisible();
  await page.getByRole('textbox').fill('Bir temsilci istiyorum. '.repeat(20));
  await page.keyboard.press('Enter');
  await expect(page.getByText('Merhaba, ben Selin.')).toBeVisible();

  // The back key hides the window. What comes meanwhile is there when it is opened again.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('textbox')).toBeHidden();
  backend.world.chats.broadcast({ text: 'Hâlâ orada mısın?' });
  await page.getByText('Canlı Destek').click();
  await expect(page.getByText('Hâlâ orada mısın?')).toBeVisible();
});
