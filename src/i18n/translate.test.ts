import { translate } from './translate';

test.each<[what: string, text: string, expected: string]>([
  ['a Turkish text', translate('campaigns'), 'Kampanyalar'],
  ['a key whose first part is a key too', translate('campaigns.title'), 'Kampanyalar & Kuponlar'],
  [
    'an English entry where Turkish has none',
    translate('transaction.and.limit'),
    'Ücretler ve Limitler',
  ],
  [
    'a key built at run time',
    translate('BE.' + String('UserAlreadyExist')),
    'Bu kullanıcı zaten mevcut.',
  ],
  [
    'a placeholder',
    translate('restaurantProduct.addToBasket', { price: '10,00 TL' }),
    'Sepete Ekle      10,00 TL',
  ],
  ['an empty value', translate('campaign.last.day', { day: '' }), 'Son  Gün'],
  [
    'a placeholder without a value',
    translate('campaign.last.day', { price: 1 }),
    'Son {{day}} Gün',
  ],
  [
    'an unescaped value',
    translate('coupon.fixed.discount', { amount: '<1 & 2>' }),
    '<1 & 2> TL İndirim',
  ],
  [
    'a text from the back end',
    translate(String('Hata: a.b $t(basket) {{x}}')),
    'Hata: a.b $t(basket) {{x}}',
  ],
])('gives %s', (_what, text, expected) => {
  expect(text).toBe(expected);
});

test('fills the placeholders of a text that is looked up a second time', () => {
  const text = translate('recentOrders.StoreDontWorkToAddress');

  expect(translate(text, { storeName: 'Köşe: No. 5' })).toBe(
    'Seçtiğin adreste Köşe: No. 5 hizmet vermiyor.',
  );
});

test('shows a key that no table holds, which the type check refuses', () => {
  // @ts-expect-error No table holds this key.
  expect(translate('basket.titel')).toBe('basket.titel');
  // @ts-expect-error No key has this form.
  expect(translate(`basket.${String('Error')}.titel`)).toBe('basket.Error.titel');
});
