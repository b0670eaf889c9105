const first = { date: '04/04/2024', price: '200,00' };
const second = { date: '12/07/2024', price: '100,00' };

/** When loyalty money ends, and how much of it. */
export const VESKO_PARA_EXPIRE_DATA = [
  first,
  second,
  second,
  first,
  second,
  second,
  second,
  second,
  second,
].map((row, index) => ({ id: String(index + 1), ...row }));
