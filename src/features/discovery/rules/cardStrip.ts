/** A card leaves so much of the window free, and so much between itself and the next, in points. */
export const CARD_MARGIN = 40;
const GAP = 8;
const SIDE = 16;

const stepOf = (windowWidth: number) => windowWidth - CARD_MARGIN + GAP;

/** Where the strip rests with this card in view: the next one peeks in. */
export const restOf = (index: number, windowWidth: number): number =>
  index === 0 ? 0 : index * stepOf(windowWidth) + GAP;

/** The card that is wholly in view; none while the strip is between two. */
export function cardInView(offset: number, windowWidth: number): number | undefined {
  const index = Math.round(offset / stepOf(windowWidth));
  const left = SIDE + index * stepOf(windowWidth) - offset;
  return left >= 0 && left <= CARD_MARGIN ? index : undefined;
}
