/*
 * Describes a salad brand whose three salads share one dressing group, followed by a soup and the
 * drinks, with its own lemonade first. The bowl that people put together adds a base and a
 * required number of vegetables.
 */
import { type Brand, dish, drinks, ingredients, pickBetween, pickOne, pickUpTo } from '../menu';

/**
 * Olive oil and lemon is the default; only the Caesar adds to the price.
 */
const dressing = pickOne('Sos', 'Zeytinyağı ve Limon', 'Nar Ekşisi', ['Sezar', 10]);

/**
 * The bowl asks for 3 to 5 of its six vegetables and preselects none, so it isn't complete until
 * somebody chooses. Its base and dressing do have defaults.
 */
export const yesilce: Brand = {
  id: 'yesilce',
  name: 'Yeşilce',
  kitchens: ['SALAD'],
  earnings: 0,
  menu: [
    {
      name: 'Salatalar',
      dishes: [
        dish('green-salad', 'Mevsim Salatası', 165, 'Marul, roka, domates, salatalık, ceviz', {
          options: [dressing, ingredients('Ceviz', 'Roka', 'Salatalık')],
        }),
        dish('chicken-salad', 'Izgara Tavuklu Salata', 225, 'Izgara tavuk, mısır, kıtır ekmek', {
          options: [
            dressing,
            ingredients('Mısır', 'Kıtır Ekmek'),
            pickUpTo(2, 'Ekstra', ['Tavuk', 50], ['Avokado', 45]),
          ],
        }),
        dish('own-bowl', 'Kendi Kâseni Yap', 240, 'Kâseni baştan sona sen kur', {
          picture: 'green-salad',
          options: [
            pickOne('Taban', 'Kinoa', 'Bulgur', 'Yeşillik'),
            pickBetween(
              3,
              5,
              'Sebzeler',
              'Havuç',
              'Pancar',
              'Nohut',
              'Mısır',
              'Brokoli',
              'Edamame',
            ),
            dressing,
          ],
        }),
      ],
    },
    { name: 'Çorbalar', dishes: [dish('lentil-soup', 'Kırmızı Mercimek Çorbası', 95, 'Vegan')] },
    drinks(dish('lemonade', 'Detoks Limonata', 85, 'Zencefilli')),
  ],
};
