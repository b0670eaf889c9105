import { answerBank } from './bank';
import { expect, test } from './journey';
import { press } from './phone';
import { type Event, eventsOf, expectUntold, linesOf, recordedCalls } from './recordedEvents';

const CARD = '5105105105105100';

const recording = (name: string, properties?: Event[2]): Event => [
  'sessionRecording',
  name,
  properties,
];
const analytics = (name: string, properties?: Event[2]): Event => [
  'eventAnalytics',
  name,
  properties,
];
const home = (balance: number, activities: number) =>
  recording('w_homepage_view', { wallet_balance: balance, account_activities: activities });
const loadingPage = [
  analytics('wallet_add_money', { type: 'with_card', step: 'amount_selection' }),
  recording('w_upload_money_page_view', { page: 'WalletTopUp' }),
  recording('wallet_screen_view', { page: 'Wallet Page', login_status: 'Login' }),
];

/** Only the order within each service counts. */
const expected: Event[] = [
  analytics('bottom_bar_click', { name: 'veskopay' }),
  recording('bottom_bar_item_click', { clicked_item: 'VeskoPay' }),
  recording('w_onboarding_view'),
  analytics('wallet_onboarding_next', { step: 1 }),
  recording('w_onboarding_next', { step: 1 }),
  analytics('wallet_onboarding_skip', { step: 2 }),
  recording('w_onboarding_skip', { step: 2 }),
  home(1250, 1),

  recording('w_top_up_click', { wallet_balance: 1250 }),
  recording('w_add_money_bottom_sheet_view', { page: 'WalletHome' }),
  analytics('wallet_add_money_type_click', { type: 'with_card' }),
  recording('w_add_money_type_click', { page: 'WalletHome' }),
  ...loadingPage,
  recording('w_payment_method_click'),
  recording('w_registered_card_bottom_sheet', { card_count: 2 }),
  recording('w_add_card_click', { clicked_item: 'BottomSheet' }),
  analytics('wallet_add_card'),
  recording('w_card_page_view', { page: 'WalletAddCard' }),
  recording('add_card_button_click', { card_registered_to_veskopay: false }),
  recording('w_register_card_click', { card_registered_to_veskopay: false }),
  analytics('wallet_add_money_click'),
  recording('w_add_money_click', { selected_amount: 200, determined_amount: 200 }),
  recording('money_uploaded_to_wallet', {
    wallet_balance: 1250,
    selected_amount: 0,
    determined_amount: 200,
  }),
  analytics('wallet_add_money_success', { type: 'CreditCard', value: 200, currency: 'TRY' }),
  recording('w_money_added', { money_amount: 200, type: 'CreditCard' }),
  recording('w_money_added_wcard', {
    registered_card: false,
    selected_amount: 0,
    determined_amount: 200,
  }),
  home(1450, 2),

  analytics('wallet_send_money', { step: 'button_click' }),
  recording('w_send_click', { wallet_balance: 1450 }),
  recording('w_send_money_bottom_sheet_view', { page: 'WalletHome' }),
  analytics('wallet_send_money', { step: 'Para Gönder' }),
  recording('w_send_money_type_click', { type: 'Para Gönder' }),
  recording('w_contact_info_view'),
  recording('w_contact_info_continue'),
  recording('w_contact_list_view', { contacts_connected: false }),
  recording('w_contact_connected', { page: 'WalletIntraContact' }),
  analytics('wallet_send_money', { step: 'contact_choosen' }),
  recording('w_contact_click', { clicked_by_search: false }),
  recording('w_send_money_view'),
  analytics('wallet_send_money', { step: 'amount' }),
  recording('w_send_money_approve_click'),
  recording('w_transaction_confirmation_view', { money_amount: 40, type: 'Para Gönder' }),
  analytics('wallet_send_money', { step: 'approve' }),
  recording('w_send_money_approve_click'),
  analytics('wallet_send_money_success', { value: 40, currency: 'TRY' }),
  recording('w_money_sent', { money_amount: 40, type: 'Veskopay Hesabına', money_type: 'Para' }),
  home(1410, 3),

  recording('w_activities_all_click', { page: 'WalletActivities' }),
  recording('w_activities_page_view', { activityType: 'wallet' }),
  recording('w_activity_filter_applied', { process_type: 'Tümü', filter_result: true }),
  recording('w_activity_click', { page: 'WalletActivitiesScreen', activity_type: 'Harcama' }),
  recording('w_send_receipt_click', { activity_type: 'Harcama' }),
  recording('w_receipt_view', { activity_type: 'Harcama' }),
  recording('go_back_button_click', { page: 'WalletReceipt' }),
  recording('go_back_button_click', { page: 'WalletActivitiesDetail' }),
  recording('go_back_button_click', { page: 'WalletActivities' }),
  home(1410, 3),

  recording('w_bottom_bar_click', { page: 'WalletHome', clicked_item: 'walletPayWithQr' }),
  recording('qr_page_view', { eventSpecialParams: { qr_type: 'QR Üret' } }),
  analytics('qr_generated', { usage_type: 'Split' }),
  recording('qr_generated', { page: 'QR Page' }),

  recording('w_bottom_bar_click', {
    page: 'WalletPayWithQr',
    clicked_item: 'wallet.bottomNavigation.campaigns',
  }),
  recording('w_campaigns_page_view', { user_has_campaigns: true }),
  recording('w_promotion_click', { clicked_button: 'Detay', promotion_index: 0 }),
  recording('w_campaign_detail_page_view', { page: 'WalletCampaignDetail' }),
  recording('w_promotion_button_click', { clicked_button: 'Kampanyaya Katıl' }),
  ...loadingPage,
];

// The wallet counts this year's activities, and the test payments lie some weeks back.
test.use({ startsAt: '2027-01-15T12:00+03:00' });

test('every service can follow people through the wallet, and learns none of their secrets', async ({
  page,
  launch,
}) => {
  test.slow();
  const tab = (name: string) =>
    page.getByRole('menuitem', { name }).locator('visible=true').click();
  const seen = (text: string | RegExp) =>
    expect(page.getByText(text).locator('visible=true').last()).toBeVisible();

  const generalSettings = { isFullStoryActive: true };
  await page.request.post('/_test/app-settings', { data: { generalSettings } });
  await launch({ user: '1', screen: ['MainTab', { screen: 'Orders' }] });
  await seen('Siparişin Yolda');
  const { length: earlier } = await recordedCalls(page);

  await tab('Veskopay');
  await press(page, 'Devam Et');
  await expect(page.getByText('Hızlıca Para Yükle!')).toBeInViewport({ ratio: 1 });
  await press(page, 'Atla');
  await seen('1.250,00 TL');

  await press(page, 'Yükle');
  await press(page, 'Kredi / Banka Kartı ile');
  await press(page, /\*{4}/);
  await press(page, 'Yeni Kart Ekle');
  await page.getByLabel('Kart Üzerindeki Adın Soyadın').fill('Ada Işık');
  await page.getByLabel('Kart Numaran').pressSequentially(CARD);
  await page.getByLabel('Son Kullanma Tarihi').pressSequentially('1290');
  await page.getByLabel('CVV', { exact: true }).fill('012');
  await page.getByRole('checkbox').locator('visible=true').last().click();
  await press(page, 'Kartı Ekle');
  await press(page, '250 TL', 'radio');
  await page.getByLabel('Tutar Gir').fill('200');
  await press(page, 'Para Yükle');
  await answerBank(page);
  await press(page, 'Cüzdana Dön');
  await seen('1.450,00 TL');

  await press(page, 'Gönder/İste');
  await press(page, 'Para Gönder');
  await press(page, 'Devam Et');
  await page.getByText('Ekin Şahin').click();
  await page.getByLabel('Tutar Gir').locator('visible=true').fill('40');
  await press(page, 'Gönder');
  await press(page, 'Onayla ve Gönder');
  await press(page, 'Cüzdana Git');
  await seen('1.410,00 TL');

  await page.getByRole('button', { name: 'Tümü' }).locator('visible=true').first().click();
  await press(page, /^Közbaşı Köfte/);
  await press(page, 'Dekont Gönder');
  await expect(page.frameLocator('iframe').getByText('İşlem Tipi')).toBeVisible();
  await page.keyboard.press('Escape');
  await seen('Dekont Gönder');
  await page.keyboard.press('Escape');
  await seen('Giden');
  await page.keyboard.press('Escape');
  await seen('1.410,00 TL');
  await tab('QR ile Öde');
  await expect(page.getByTestId('qr-image')).toBeVisible();
  await tab('Kampanyalar');
  await page.getByText('Detay', { exact: true }).first().click();
  await press(page, 'Kampanyaya Katıl');
  await seen('Yüklenecek Tutar');

  const calls = async () => (await recordedCalls(page)).slice(earlier);
  await expect
    .poll(async () => linesOf(eventsOf(await calls()), expected))
    .toEqual(linesOf(expected, expected));

  await expectUntold(page, new RegExp(CARD));
});
