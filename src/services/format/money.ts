/** Made once: a long list shows hundreds of prices, and a format costs more than a card. */
const turkish = new Intl.NumberFormat('tr-TR', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 3,
});

/** An amount as people read it, with its currency: "1.234,50 TL". What is no number shows as "0,00". */
export function formatAndAddCurrency(amount?: number | string | null, currencyCode = 'TL'): string {
  const value = typeof amount === 'number' ? amount : parseFloat(amount || '0');
  if (Number.isNaN(value)) return `0,00 ${currencyCode}`;
  return `${turkish.format(value)} ${currencyCode}`;
}

/** A number with two decimals: "1.234,50". Without a number, the empty text. */
export function formatNumber(value?: number | null): string {
  if (value === undefined || value === null) return '';
  const [whole = '', decimals = ''] = value.toFixed(2).split('.');
  return `${whole.replace(/\B(?=(\d{3})+$)/g, '.')},${decimals}`;
}

/** An amount on a line of a basket or an order, without groups: "1234,50 TL". */
export const linePrice = (amount: number, currency = 'TL'): string =>
  `${amount.toFixed(2).replace('.', ',')} ${currency}`;

/** A weight in grams, from a kilogram on in kilograms without idle zeros. */
export function formatWeight(grams: number): string {
  if (grams < 1000) return `${grams} g`;
  return `${Number((grams / 1000).toFixed(2))} kg`;
}

/** Amounts are added and compared as whole kuruş: 8.10 + 1.20 is less than 9.30 otherwise. */
export const toKurus = (lira: number): number => Math.round(lira * 100);

/** An amount rounded to cents: whole ones without decimals, all others with two. */
export function fractionMoney(amount: number): string {
  const rounded = roundToCents(amount);
  return Number.isInteger(rounded) ? String(rounded) : rounded.toFixed(2);
}

/**
 * A half cent rounds up. Multiplying by 100 would lose it, since 1.005 is stored as a little less; moving
 * the point in the written number does not.
 */
function roundToCents(amount: number): number {
  const [digits = '0', exponent = '0'] = String(amount).split('e');
  const cents = Math.round(Number(`${digits}e${Number(exponent) + 2}`));
  return Number(`${cents}e-2`);
}

/** Only the digits of a text, without leading zeros. */
export const formatZeroNumber = (text: string): string =>
  text.replace(/\D/g, '').replace(/^0+/, '');
