import { en } from './en';
import { tr } from './tr';
import { translate } from './translate';

const turkish: Record<string, string> = tr;
const english: Record<string, string> = en;

function placeholders(text: string | undefined) {
  return text?.match(/\{\{\w+\}\}/g)?.sort() ?? [];
}

test('both languages name the same placeholders', () => {
  for (const [key, text] of Object.entries(turkish).filter(([key]) => key in english)) {
    expect([key, placeholders(english[key])]).toEqual([key, placeholders(text)]);
  }
});

test('no Turkish text is empty', () => {
  expect(Object.keys(turkish).filter((key) => !turkish[key]?.trim())).toEqual([]);
});

test.each([
  [
    "Siparişin bugün saat 14:30'de teslim edilecektir.",
    [
      translate('chekout.future.date.order.tooltip.text.part1', { date: 'bugün' }),
      '14:30',
      translate('chekout.future.date.order.tooltip.text.part2'),
      translate('chekout.future.date.order.tooltip.text.boid'),
    ],
  ],
  [
    "Ön Bilgilendirme Metni'ni ve Mesafeli Satış Sözleşmesi'ni okudum, kabul ediyorum.",
    [
      translate('checkout.agreement.part1'),
      translate('checkout.agreement.part2'),
      translate('checkout.agreement.part3'),
      translate('checkout.agreement.part4'),
    ],
  ],
  [
    'Kartımı Aydınlatma Metni kapsamında Veskopay Cüzdanıma kaydet.',
    [
      translate('wallet.addCard.form.membership1'),
      translate('wallet.addCard.form.membership'),
      translate('wallet.addCard.form.membership2'),
      translate('wallet.addCard.form.isSaveCard'),
    ],
  ],
])('pieces keep the blanks that join them: %s', (sentence, pieces) => {
  expect(pieces.join('')).toBe(sentence);
});
