/*
 * Describes a fish brand as plain data: only the sea bass has options, a required way of cooking
 * that starts with the grill and two ingredients that can be left out, and the shared drinks come
 * last.
 */
import { type Brand, dish, drinks, ingredients, pickOne } from '../menu';

export const luferi: Brand = {
  id: 'luferi',
  name: 'Lüferi',
  kitchens: ['FISH'],
  earnings: 5,
  menu: [
    {
      name: 'Balıklar',
      dishes: [
        dish('fish-plate', 'Izgara Levrek', 420, 'Roka ve kırmızı soğanla', {
          options: [pickOne('Pişirme', 'Izgara', 'Tava'), ingredients('Roka', 'Soğan')],
        }),
        dish('fried-shrimp', 'Karides Tava', 380, 'Tarator soslu'),
      ],
    },
    {
      name: 'Yanında',
      dishes: [
        dish('green-salad', 'Yeşil Salata', 140, 'Narlı'),
        dish('french-fries', 'Patates Kızartması', 95, 'Kekikli'),
      ],
    },
    drinks(),
  ],
};
