import { wheelSizes } from './wheel';

/**
 * A browser stops its lists by style rules, which the kit's types don't know. "mandatory" would end a long way
 * at the first row that is drawn late.
 */
export const wheelSnapping: { list: object; row: object } = {
  list: { scrollSnapType: 'y proximity', scrollPaddingTop: wheelSizes.rim },
  row: { scrollSnapAlign: 'start' },
};
