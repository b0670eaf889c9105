/*
 * Describes a pide and lahmacun brand as plain data, built with the helpers of the menu module and
 * closed by the shared drinks. A dish that names no picture uses its id as one, which is why the
 * triple lahmacun has to name the picture of the single one.
 */
import { type Brand, dish, drinks, ingredients, pickOne } from '../menu';

/**
 * Both lahmacun dishes hold this same group. All three items start out chosen at price 0, so
 * leaving one out doesn't change the price.
 */
const greens = ingredients('Maydanoz', 'Soğan', 'Limon');

export const citirhan: Brand = {
  id: 'citirhan',
  name: 'Çıtırhan',
  kitchens: ['PIDE&LAHMACUN'],
  earnings: 5,
  menu: [
    {
      name: 'Lahmacun',
      dishes: [
        dish('lahmacun', 'Lahmacun', 85, 'Taş fırından, incecik', {
          options: [pickOne('Acı', 'Acısız', 'Acılı'), greens],
        }),
        dish('lahmacun-three', 'Üçlü Lahmacun', 240, 'Üç lahmacun ve ayran', {
          picture: 'lahmacun',
          discountedPrice: 199,
          options: [pickOne('Acı', 'Acısız', 'Acılı', 'Karışık'), greens],
        }),
      ],
    },
    {
      name: 'Pideler',
      dishes: [
        dish('pide-cheese', 'Kaşarlı Pide', 210, 'Bol kaşarlı, tereyağlı', {
          options: [pickOne('Yumurta', 'Yumurtasız', ['Yumurtalı', 20])],
        }),
        dish('pide-minced-meat', 'Kıymalı Pide', 230, 'El kıyması, domates ve biber', {
          options: [pickOne('Yumurta', 'Yumurtasız', ['Yumurtalı', 20])],
        }),
      ],
    },
    {
      name: 'Çorbalar',
      dishes: [dish('lentil-soup', 'Mercimek Çorbası', 90, 'Limon ve kıtır ekmekle')],
    },
    drinks(),
  ],
};
