import { sentEvents } from '#test/sentEvents';

import { addressBottomSheetButtonClickEvent } from './events';

test.each([
  ['Yeni Adres Ekle', [], [['add_address', { usage_type: 'Dorvel', existing_adress: false }]]],
  [
    'Yeni Adres Ekle',
    undefined,
    [['add_address', { usage_type: 'Dorvel', existing_adress: true }]],
  ],
  ['Tamam', [], []],
])('the button "%s" with the addresses %p', async (button, addresses, analytics) => {
  const sent = await sentEvents(() =>
    addressBottomSheetButtonClickEvent('Delivery', 'Home', button, undefined, addresses),
  );
  expect(sent.analytics).toEqual(analytics);
});
