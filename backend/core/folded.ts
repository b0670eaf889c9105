/** A text as searches compare it: small letters without their marks, so "Kizilay" finds "Kızılay". */
export const folded = (text: string): string =>
  text
    .toLocaleLowerCase('tr')
    .replaceAll('ı', 'i')
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '');
