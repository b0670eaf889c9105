/** A narrow card, one that takes the whole width, or one that lies on its side. */
export type RestaurantCardType = 'regular' | 'vertical' | 'horizontal';
