import type { SavedCard } from '../../src/features/checkout/data/card';
import type { Fields } from '../core/fields';
import { refuseWallet } from './requests';
import type { Wallet } from './wallets';

/** The names under which a request carries the parts of a card; they differ by call. */
interface CardFields {
  number: string;
  month: string;
  year: string;
}

/** The number of a card that was typed in; nothing when no bank would take the card. */
export function readCardNumber(body: Fields, fields: CardFields, now: number): string | undefined {
  const number = body.text(fields.number);
  // The last moment of its month: the day before the first of the next one.
  const expiry = Date.UTC(Number(body.text(fields.year)), Number(body.text(fields.month)));
  const isValid =
    /^\d{14,19}$/.test(number) &&
    hasValidCheckDigit(number) &&
    expiry > now &&
    /^\d{3,4}$/.test(body.text('cvv'));
  return isValid ? number : undefined;
}

export const refuseCard = () => refuseWallet('CardNotValid', 'Kart bilgilerini kontrol et.');

/** One of the user's saved cards. */
export const findCard = ({ cards }: Wallet, token: string): SavedCard =>
  cards.find(({ cardToken }) => cardToken === token) ??
  refuseWallet('CardNotFound', 'Kart bulunamadı.');

export const refuseAtBank = () =>
  refuseWallet('BankNotConfirmed', 'Banka doğrulaması tamamlanmadı.');

/** Every second digit from the right counts double; the sum must be a multiple of ten. */
function hasValidCheckDigit(number: string) {
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
