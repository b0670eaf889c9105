// Phones stop the strip at the offsets that it is given.
export const stripSnapping = { strip: {}, firstCard: {}, card: {} };
