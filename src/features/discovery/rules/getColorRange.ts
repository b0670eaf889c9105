/*
 * Gives a rating its colour name by inclusive lower bounds, tested from the highest down: 4.6 is
 * green-5star, 4.5 is green-4star.
 */
import type { ColorName } from '#/ui/theme/colors';

export function getColorRange(rate: number): ColorName {
  if (rate >= 4.6) return 'green-5star';
  if (rate >= 4) return 'green-4star';
  return rate >= 3 ? 'orange-3star' : 'orange-2onestar';
}
