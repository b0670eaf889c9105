/*
 * Describes a Far Eastern brand with noodles, small bites and the shared drinks. Both noodle
 * dishes hold the same group for how hot they are.
 */
import { type Brand, dish, drinks, ingredients, pickOne } from '../menu';

/**
 * One has to be chosen, and the mild one is preselected. All three are free, so the choice never
 * changes the price.
 */
const heat = pickOne('Acılık', 'Acısız', 'Orta', 'Çok Acı');

export const wokino: Brand = {
  id: 'wokino',
  name: 'Wokino',
  kitchens: ['FAREAST'],
  earnings: 6,
  menu: [
    {
      name: 'Noodle',
      dishes: [
        dish('noodle-box', 'Tavuklu Noodle', 220, 'Wokta sebze ve tavuk, teriyaki sos', {
          options: [heat, ingredients('Soya Filizi', 'Mantar', 'Susam')],
        }),
        dish('noodle-bowl', 'Ramen', 260, 'Uzun pişmiş et suyu, yumurta, taze soğan', {
          options: [heat],
        }),
      ],
    },
    {
      name: 'Küçük Lokmalar',
      dishes: [
        dish('dumplings', 'Buharda Mantı', 185, '6 adet, soya soslu'),
        dish('sushi', 'Suşi Tabağı', 390, '12 parça karışık', { discountedPrice: 349 }),
      ],
    },
    drinks(),
  ],
};
