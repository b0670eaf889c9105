import { sentEvents } from '#test/sentEvents';

import { changePaymentTypeEvent, qrConfirmedEvent, uploadMoneyWalletEvent } from './paymentEvents';

test.each([
  [false, 'onCashAtDoor'],
  [true, 'offCashAtDoor'],
])('a payment at the door (%p) is sent as "%s"', async (isAtDoor, sent) => {
  const { recording } = await sentEvents(() =>
    changePaymentTypeEvent('Delivery', 'CashAtDoor', isAtDoor),
  );
  expect(recording).toMatchObject([['change_payment_type', { payment_type: sent }]]);
});

test.each([
  [true, { selected_amount: 250, determined_amount: 0 }],
  [false, { selected_amount: 0, determined_amount: 250 }],
])('a loaded amount that was preset (%p)', async (isPreset, amounts) => {
  const { recording } = await sentEvents(() => uploadMoneyWalletEvent('Split', 40, isPreset, 250));
  expect(recording).toMatchObject([['money_uploaded_to_wallet', amounts]]);
});

test('a payment by QR code counts as revenue, without the channel', async () => {
  expect(await sentEvents(() => qrConfirmedEvent('QR', 80, 4, true))).toEqual({
    analytics: [
      ['qr_confirmed', { usage_type: 'Dorvel', login_status: 'Login', price: 80, qr_bonus: 4 }],
      ['wallet_qr_payment_success', { value: 80, currency: 'TRY' }],
    ],
    recording: [['qr_confirmed', { amount: 80, earned_vp: 4 }]],
    engagement: [],
  });
});
