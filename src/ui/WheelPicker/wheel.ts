export const DROPDOWN_ITEM_HEIGHT = 42;

export const wheelSizes = {
  list: 6 * DROPDOWN_ITEM_HEIGHT,
  /** Above the first row and below the last, so that both can lie in the band. */
  rim: 2 * DROPDOWN_ITEM_HEIGHT + 20,
  band: 34,
};

/** The list is told of no rim, so for it the row in the band lies at its top. */
export const wheelLayout = (_: unknown, index: number) => ({
  length: DROPDOWN_ITEM_HEIGHT,
  offset: DROPDOWN_ITEM_HEIGHT * index,
  index,
});

/** A row stays the chosen one while 42 % of it are left there. The last row rests 2 short and still counts. */
export const rowInBand = (offset: number, rows: number): number =>
  Math.max(0, Math.min(rows - 1, Math.ceil(offset / DROPDOWN_ITEM_HEIGHT - 0.58)));
