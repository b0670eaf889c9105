/*
 * Describes a breakfast brand that is listed under three kitchens, each by a code that has to
 * exist in KITCHENS. Its option groups are written inside the dishes, since no two dishes share
 * one. The tea is handed to the drinks helper, which puts it before the shared drinks.
 */
import { type Brand, dish, drinks, ingredients, pickOne } from '../menu';

/**
 * The first egg style is the default; the one with sucuk makes the breakfast 390 + 40 = 430.
 */
export const horozlu: Brand = {
  id: 'horozlu',
  name: 'Horozlu Kahvaltı',
  kitchens: ['BREAKFAST', 'COFFEE', 'DESSERT'],
  earnings: 4,
  menu: [
    {
      name: 'Kahvaltılar',
      dishes: [
        dish(
          'breakfast-plate',
          'Serpme Kahvaltı',
          390,
          'İki kişilik; peynirler, zeytin, bal, kaymak, yumurta',
          {
            options: [
              pickOne('Yumurta', 'Haşlanmış', 'Sahanda', ['Sucuklu', 40]),
              ingredients('Zeytin', 'Bal', 'Kaymak'),
            ],
          },
        ),
        dish('menemen', 'Menemen', 165, 'Soğanlı ya da soğansız', {
          options: [pickOne('Soğan', 'Soğanlı', 'Soğansız')],
        }),
      ],
    },
    {
      name: 'Fırından',
      dishes: [
        dish('simit', 'Simit', 20, 'Çıtır çıtır, susamlı'),
        dish('croissant', 'Kruvasan', 85, 'Tereyağlı'),
        dish('pancakes', 'Pankek', 170, 'Muz, çilek ve akçaağaç şurubu', { discountedPrice: 145 }),
      ],
    },
    drinks(dish('turkish-tea', 'Çay', 25, 'Demli')),
  ],
};
