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
