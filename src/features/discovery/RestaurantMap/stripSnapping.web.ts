/** A browser stops its lists by style rules, which the kit's types don't know. */
export const stripSnapping: Record<'strip' | 'firstCard' | 'card', object> = {
  strip: { scrollSnapType: 'x mandatory' },
  firstCard: { scrollSnapAlign: 'start', scrollMarginLeft: 16 },
  card: { scrollSnapAlign: 'start', scrollMarginLeft: 8 },
};
