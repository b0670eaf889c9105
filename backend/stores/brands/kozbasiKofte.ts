/*
 * Describes a köfte brand with grills, a menu, side dishes and the shared drinks. The plate and
 * the menu hold the same portion group, while the sandwich has one fixed size and only lets
 * ingredients be left out.
 */
import { type Brand, dish, drinks, ingredients, pickOne } from '../menu';

/**
 * The extra is the same whatever the dish costs: a double makes the 290 plate 490 and the 345 menu
 * 545, before any discount.
 */
const portion = pickOne('Porsiyon', 'Tek', ['Bir Buçuk', 110], ['Duble', 200]);

export const kozbasiKofte: Brand = {
  id: 'kozbasi-kofte',
  name: 'Közbaşı Köfte',
  kitchens: ['KOFTE'],
  earnings: 6,
  menu: [
    {
      name: 'Izgaralar',
      dishes: [
        dish('kofte-plate', 'Izgara Köfte', 290, 'Piyaz, közlenmiş biber ve pilavla', {
          options: [portion, ingredients('Piyaz', 'Biber', 'Pilav')],
        }),
        dish('kofte-bread', 'Ekmek Arası Köfte', 190, 'Çeyrek ekmekte beş köfte', {
          options: [ingredients('Soğan', 'Domates', 'Biber')],
        }),
      ],
    },
    {
      name: 'Menüler',
      dishes: [
        dish('kofte-menu', 'Köfte Menü', 345, 'Izgara köfte, mercimek çorbası ve ayran', {
          discountedPrice: 310,
          options: [portion],
        }),
      ],
    },
    {
      name: 'Yanında',
      dishes: [
        dish('lentil-soup', 'Mercimek Çorbası', 85, 'Günlük, süzme'),
        dish('rice', 'Tereyağlı Pilav', 80, 'Tane tane'),
      ],
    },
    drinks(),
  ],
};
