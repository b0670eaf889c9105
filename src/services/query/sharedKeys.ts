/**
 * First words of cache keys whose answers depend on more than their own feature: a new place has all of them
 * asked again.
 */
export const RESTAURANT_KEY = 'RESTAURANT';
export const KITCHEN_KEY = 'KITCHEN';
export const CAMPAIGNS = 'CAMPAIGNS';
export const BASKET_KEY = 'BASKET_KEY';
