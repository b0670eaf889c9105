/*
 * Describes a coffee brand with two categories, drinks and sweets. It doesn't call the shared
 * drinks helper, so ayran, cola and water are not on this menu.
 */
import { type Brand, dish, pickOne, pickUpTo } from '../menu';

/**
 * Full-fat milk is preselected and free. A large latte with oat milk and two syrups comes to 110 +
 * 20 + 20 + 30 = 180 before any discount.
 */
const milk = pickOne('Süt', 'Tam Yağlı', 'Laktozsuz', ['Yulaf', 20], ['Badem', 20]);

export const fincanSokagi: Brand = {
  id: 'fincan-sokagi',
  name: 'Fincan Sokağı',
  kitchens: ['COFFEE'],
  earnings: 15,
  menu: [
    {
      name: 'Kahveler',
      dishes: [
        dish('latte', 'Latte', 110, 'Çift shot espresso, kadifemsi süt', {
          discountedPrice: 95,
          options: [
            pickOne('Boy', 'Orta', ['Büyük', 20]),
            milk,
            pickUpTo(2, 'Şurup', ['Vanilya', 15], ['Karamel', 15], ['Fındık', 15]),
          ],
        }),
        dish('turkish-coffee', 'Türk Kahvesi', 75, 'Lokumla', {
          options: [pickOne('Şeker', 'Sade', 'Az Şekerli', 'Orta', 'Şekerli')],
        }),
        dish('turkish-tea', 'Çay', 30, 'Demli'),
      ],
    },
    {
      name: 'Tatlılar',
      dishes: [
        dish('cookie', 'Kurabiye', 65, 'Üç parça çikolatalı'),
        dish('doughnut', 'Donut', 70, 'Çikolata kaplı'),
        dish('cheesecake', 'San Sebastian', 185, 'Ortası akışkan'),
      ],
    },
  ],
};
