/** The letters and digits of a text in groups of four, as IBANs and card numbers are read. */
export const formatCardNumber = (text: string): string =>
  text.replace(/\W/g, '').replace(/.{4}(?=.)/g, '$& ');
