interface Scale {
  min: number;
  max: number;
  /** How far the knob goes, in points. */
  travel: number;
}

/** Where the knob stands for an amount: at the right end without one. Links may bring amounts beyond the ends. */
export function placeOf(
  amount: string | number | null | undefined,
  { min, max, travel }: Scale,
): number {
  const value = Math.min(Math.max(Number(amount ?? max), min), max);
  return ((value - min) / (max - min)) * travel;
}

export const amountAt = (place: number, { min, max, travel }: Scale): number =>
  place >= travel ? max : (place / travel) * (max - min) + min;
