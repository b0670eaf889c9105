// Phones stop the list at the offsets that it is given.
export const wheelSnapping = { list: {}, row: {} };
