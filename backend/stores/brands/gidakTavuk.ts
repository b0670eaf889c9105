/*
 * Describes a fried chicken brand that is listed under two kitchens. The bucket, the wings and the
 * menu share one sauce group, and the shared drinks close the list.
 */
import { type Brand, dish, drinks, pickBetween, pickOne } from '../menu';

/**
 * Nothing is preselected here, unlike with pickOne, yet at least one sauce is required. Three of
 * the four may be taken, and only the honey mustard costs extra.
 */
const sauces = pickBetween(1, 3, 'Sos Seçimi', 'Barbekü', 'Ranch', 'Acı Sos', ['Ballı Hardal', 10]);

export const gidakTavuk: Brand = {
  id: 'gidak-tavuk',
  name: 'Gıdak Tavuk',
  kitchens: ['CHICKEN', 'BURGER'],
  earnings: 8,
  menu: [
    {
      name: 'Çıtırlar',
      dishes: [
        dish('fried-chicken', 'Çıtır Tavuk Kovası', 320, '8 parça çıtır tavuk', {
          options: [sauces, pickOne('Acı', 'Klasik', 'Acılı')],
        }),
        dish('chicken-wings', 'Kanat', 230, '10 parça, fırınlanmış', { options: [sauces] }),
      ],
    },
    {
      name: 'Menüler',
      dishes: [
        dish('chicken-menu', 'Gıdak Menü', 280, '4 parça tavuk, patates ve içecek', {
          discountedPrice: 239,
          options: [sauces, pickOne('İçecek', 'Kola', 'Ayran')],
        }),
      ],
    },
    {
      name: 'Sandviçler',
      dishes: [
        dish('club-sandwich', 'Tavuklu Kulüp Sandviç', 195, 'Üç kat ekmek, tavuk, peynir, domates'),
      ],
    },
    drinks(),
  ],
};
