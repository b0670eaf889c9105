import { wheelSizes } from './wheel';

/** A browser stops its lists by style rules, which the kit's types don't know. */
export const wheelSnapping: { list: object; row: object } = {
  list: { scrollSnapType: 'y mandatory', scrollPaddingTop: wheelSizes.rim },
  row: { scrollSnapAlign: 'start' },
};
