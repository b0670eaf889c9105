/** What the first load of a wallet earns, in lira and loyalty money. */
export const FIRST_TOP_UP = [
  { min: 150, max: 250, earning: 25 },
  { min: 250, max: 350, earning: 40 },
  { min: 350, max: 500, earning: 60 },
];

/** What each later load of `interval` lira or more earns, and all of them together at most. */
export const LATER_TOP_UPS = { interval: 150, percentage: 5, maxEarning: 50 };
