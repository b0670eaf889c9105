import type { BottomSheetModalProps } from './bottomSheetProps';

/** What the parts of a sheet need, in points. */
export interface PartHeights {
  header: number;
  body: number;
  footer: number;
}

const HANDLE = 24;

/** Of a sheet that can be pulled up, this much of the body shows from the start. */
const FIRST_ROWS = 160;

/** Of a sheet that shows all that it holds. */
export const lengthOf = ({ header, body, footer }: PartHeights): number =>
  HANDLE + header + body + footer;

/** The page beneath stays in sight. */
const HIGHEST = 0.93;

/**
 * The heights at which a sheet rests, lowest first. The wanted ones suit a tall phone: on a short one, or with long texts,
 * the sheet gets as high as what it must show, up to the screen. Beyond, it scrolls.
 */
export function restingHeights(
  wanted: NonNullable<BottomSheetModalProps['snapPoints']>,
  { header, body, footer }: PartHeights,
  window: number,
  /** How high the phone's own bar is that lies over the lower edge, unless the parts keep clear of it themselves. */
  bar = 0,
): number[] {
  const [lowest = 0, ...higher] = wanted.map((height) =>
    typeof height === 'number' ? height + bar : (parseFloat(height) / 100) * window,
  );
  const shown = higher.length > 0 ? Math.min(body, FIRST_ROWS) : body;
  const needed = lengthOf({ header, body: shown, footer });
  const first = Math.min(Math.max(lowest, needed), HIGHEST * window);
  return [first, ...higher.filter((height) => height > first)].map(Math.round);
}
