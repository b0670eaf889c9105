/*
 * Holds the fixed list of kitchens and finds one by its code. Brands name their kitchens by these
 * codes, so a changed code has to change there too.
 */
import type { CommerceArea } from '../../src/features/discovery/data/commerceArea';

/**
 * The picture name is separate from the code: FAREAST uses far-east.
 */
const kitchen = (id: string, code: string, name: string, picture: string): CommerceArea => ({
  id,
  code,
  name,
  image: `picture:kitchens/${picture}.png`,
});

export const KITCHENS: CommerceArea[] = [
  kitchen('1', 'BURGER', 'Burger', 'burger'),
  kitchen('2', 'PIZZA', 'Pizza', 'pizza'),
  kitchen('3', 'DONER', 'Döner', 'doner'),
  // Links cannot carry the sign between the two words: they write it as "2c".
  kitchen('4', 'PIDE&LAHMACUN', 'Pide & Lahmacun', 'pide-lahmacun'),
  kitchen('5', 'KOFTE', 'Köfte', 'kofte'),
  kitchen('6', 'CHICKEN', 'Tavuk', 'chicken'),
  kitchen('7', 'SALAD', 'Salata', 'salad'),
  kitchen('8', 'DESSERT', 'Tatlı', 'dessert'),
  kitchen('9', 'BREAKFAST', 'Kahvaltı', 'breakfast'),
  kitchen('10', 'FAREAST', 'Uzak Doğu', 'far-east'),
  kitchen('11', 'FISH', 'Balık', 'fish'),
  kitchen('12', 'COFFEE', 'Kahve', 'coffee'),
];

export const kitchenByCode = (code: string): CommerceArea => {
  const found = KITCHENS.find((one) => one.code === code);
  // The match is exact, including capitals. An unknown code stops here instead of passing
  // undefined on.
  if (!found) throw new Error(`There is no kitchen ${code}`);
  return found;
};
