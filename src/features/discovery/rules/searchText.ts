const PLAIN_LETTERS: Record<string, string> = {
  Ğ: 'g',
  ğ: 'g',
  Ü: 'u',
  ü: 'u',
  Ş: 's',
  ş: 's',
  İ: 'i',
  I: 'i',
  ı: 'i',
  Ö: 'o',
  ö: 'o',
  Ç: 'c',
  ç: 'c',
};

/** A text as the search in a menu compares it: small letters, without Turkish marks. */
export const replaceTurkishToEnglish = (text: string): string =>
  text.replace(/[ĞğÜüŞşİIıÖöÇç]/g, (letter) => PLAIN_LETTERS[letter] ?? letter).toLowerCase();

/** From so many letters on, a text is searched for. */
const SHORTEST_SEARCH = 3;

export const isLongEnough = (text: string): boolean => text.length >= SHORTEST_SEARCH;

/** Whether two searches differ by no more than capitals. Each of the four Turkish kinds of "i" may stand for another. */
export const isSameSearch = (one: string, other: string): boolean =>
  withoutCase(one) === withoutCase(other);

const withoutCase = (text: string) => text.replace(/[İIı]/g, 'i').toLowerCase();
