/*
 * Describes a döner brand whose first category is split into sections, while the others list their
 * dishes directly or take the shared drinks. The two option groups below are built once and put
 * into several dishes, so a change to one of them reaches every dish that holds it.
 */
import { type Brand, dish, drinks, ingredients, pickOne, pickUpTo } from '../menu';

/**
 * The single portion has to stay first, because pickOne preselects its first item. The prices are
 * added to that of the dish: a double portion of the 240 dürüm comes to 240 + 170 = 410.
 */
const meat = pickOne(
  'Porsiyon',
  'Tek (100 gr)',
  ['Bir Buçuk (150 gr)', 90],
  ['Duble (200 gr)', 170],
);
/**
 * Starts with all four chosen; the maximum equals their number.
 */
const filling = ingredients('Soğan', 'Domates', 'Turşu', 'Patates');

export const donduren: Brand = {
  id: 'donduren',
  name: 'Döndüren',
  kitchens: ['DONER'],
  earnings: 5,
  menu: [
    {
      name: 'Dönerler',
      sections: [
        {
          name: 'Dürüm ve Ekmek Arası',
          dishes: [
            dish('durum', 'Et Döner Dürüm', 240, 'Lavaşta yaprak döner', {
              options: [meat, filling],
            }),
            dish('doner-wrap', 'Tavuk Döner Dürüm', 150, 'Lavaşta tavuk döner', {
              discountedPrice: 129,
              options: [
                meat,
                filling,
                pickUpTo(2, 'Sos', 'Acı Sos', 'Sarımsaklı Yoğurt', 'Ketçap'),
              ],
            }),
          ],
        },
        {
          name: 'Porsiyon',
          dishes: [
            dish(
              'doner-plate',
              'Pilav Üstü Döner',
              310,
              'Tereyağlı pilav, közlenmiş biber ve domates',
              {
                options: [meat],
              },
            ),
            dish('iskender', 'İskender', 360, 'Tereyağı, domates sosu ve yoğurtla', {
              options: [meat, ingredients('Yoğurt', 'Tereyağı')],
            }),
          ],
        },
      ],
    },
    {
      name: 'Menüler',
      dishes: [
        dish('doner-menu', 'Dürüm Menü', 260, 'Tavuk döner dürüm, patates ve ayran', {
          options: [filling],
        }),
      ],
    },
    drinks(),
  ],
};
