/*
 * Describes a dessert brand with syrup sweets, milk puddings and drinks, where its own tea comes
 * before the shared ones. Some options are required and others may be skipped, depending on the
 * helper that builds the group.
 */
import { type Brand, dish, drinks, pickOne, pickUpTo } from '../menu';

/**
 * Option prices are extras, not totals: a kilo of baklava costs 280 + 760 = 1040.
 */
export const serbetli: Brand = {
  id: 'serbetli',
  name: 'Şerbetli',
  kitchens: ['DESSERT'],
  earnings: 12,
  menu: [
    {
      name: 'Şerbetliler',
      dishes: [
        dish('baklava', 'Fıstıklı Baklava', 280, 'Antep fıstıklı, günlük', {
          options: [pickOne('Miktar', '4 Dilim', ['Yarım Kilo', 320], ['Bir Kilo', 760])],
        }),
        dish('kunefe', 'Künefe', 210, 'Sıcak servis, bol peynirli', {
          options: [pickUpTo(2, 'Üzerine', ['Dondurma', 40], ['Kaymak', 35])],
        }),
      ],
    },
    {
      name: 'Sütlüler',
      dishes: [
        dish('rice-pudding', 'Fırın Sütlaç', 130, 'Üzeri fındıklı', { discountedPrice: 99 }),
        dish('cheesecake', 'Cheesecake', 175, 'Frambuaz soslu'),
        dish('ice-cream', 'Dondurma', 120, 'Üç top, seçtiğin aromalar', {
          options: [pickUpTo(3, 'Aromalar', 'Sade', 'Çikolata', 'Çilek', 'Fıstık', 'Limon')],
        }),
      ],
    },
    drinks(dish('turkish-tea', 'Çay', 25, 'Demli')),
  ],
};
