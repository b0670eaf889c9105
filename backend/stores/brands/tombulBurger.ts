/*
 * Describes a burger brand that uses every option helper and also products nested in others. Where
 * an option has a third value, that is the id of a dish under parts, which brings its own options.
 * Those ids are plain strings that nothing here checks, so renaming a part means changing the
 * option too, and for the sauce plate that option is in the plates module. Parts stay out of the
 * categories. The menu lemonade therefore has another id than the lemonade sold as a drink.
 */
import { type Brand, dish, drinks, ingredients, pickBetween, pickOne, pickUpTo } from '../menu';
import { bigPlate, oddPlate, saucePlate } from './plates';

/**
 * One object shared by the menu and all four public burgers; changing it in place at run time
 * would change every one of them. All four items start out chosen.
 */
const filling = ingredients('Soğan', 'Turşu', 'Domates', 'Marul');
/**
 * Nothing is chosen at first, and three of the four may be added. The dearest three cost 25 + 20 +
 * 20 = 65.
 */
const extras = pickUpTo(
  3,
  'Ekstra Malzemeler',
  ['Cheddar', 25],
  ['Karamelize Soğan', 20],
  ['Jalapeño', 15],
  ['Mantar', 20],
);
/**
 * Only dishes with a choice of patty hold this group; the double and the chicken burger leave it
 * out. A hamburger with the dearest patty and extras comes to 220 + 95 + 65 = 380.
 */
const patty = pickOne('Köfte Seçimi', '120 gr', ['180 gr', 60], ['Çift 120 gr', 95]);

/** Has every kind of option: one of several, several, ingredients to leave out, and products with their own. */
export const tombulBurger: Brand = {
  id: 'tombul-burger',
  name: 'Tombul Burger',
  kitchens: ['BURGER'],
  earnings: 10,
  menu: [
    {
      name: 'Menüler',
      dishes: [
        dish('menu', 'Tombul Menü', 345, 'Cheeseburger, patates kızartması ve seçeceğin içecek', {
          picture: 'burger-menu',
          discountedPrice: 295,
          options: [
            patty,
            pickOne(
              'Yan Ürün',
              'Patates Kızartması',
              ['Soğan Halkası', 15],
              ['Soslu Patates', 20, 'sauced-fries'],
            ),
            pickOne('İçecek', 'Kola', 'Ayran', ['Limonata', 20, 'menu-lemonade']),
            filling,
            extras,
          ],
        }),
        dish(
          'duo',
          'İki Kişilik Menü',
          620,
          'İki hamburger, büyük patates, iki içecek ve iki sos',
          {
            picture: 'burger-menu',
            options: [
              pickBetween(2, 2, 'İki Sos Seç', 'Ketçap', 'Mayonez', 'Barbekü', 'Acı Sos', [
                'Trüflü Mayonez',
                15,
              ]),
              pickOne('İçecekler', 'İki Kola', 'İki Ayran', 'Bir Kola, Bir Ayran'),
            ],
          },
        ),
      ],
    },
    {
      name: 'Burgerler',
      sections: [
        {
          name: 'Dana',
          dishes: [
            dish('hamburger', 'Hamburger', 220, 'Dana köfte, marul, domates, turşu ve özel sos', {
              options: [patty, filling, extras],
            }),
            dish('cheeseburger', 'Cheeseburger', 240, 'Dana köfte, çift cheddar, soğan ve turşu', {
              options: [patty, filling, extras],
            }),
            dish('double-burger', 'Çifte Tombul', 330, 'İki köfte, dana füme ve karamelize soğan', {
              discountedPrice: 289,
              options: [filling, extras],
            }),
          ],
        },
        {
          name: 'Tavuk',
          dishes: [
            dish(
              'chicken-burger',
              'Çıtır Tavuk Burger',
              210,
              'Çıtır tavuk, marul ve ballı hardal',
              {
                options: [filling, extras],
              },
            ),
          ],
        },
      ],
    },
    {
      name: 'Yanında',
      dishes: [
        dish('french-fries', 'Patates Kızartması', 90, 'Kabuklu, deniz tuzlu', {
          options: [pickOne('Boy', 'Orta', ['Büyük', 25])],
        }),
        dish('onion-rings', 'Soğan Halkası', 95, '8 adet, ranch soslu'),
        bigPlate,
        oddPlate,
        dish('staff-burger', 'Personel Burger', 60, 'Yalnızca restoran çalışanları için', {
          picture: 'hamburger',
          isForPublicSale: false,
          channels: ['Pickup'],
        }),
      ],
    },
    drinks(dish('lemonade', 'Ev Yapımı Limonata', 75, 'Naneli, 40 cl')),
  ],
  parts: [
    saucePlate,
    dish('sauced-fries', 'Soslu Patates', 110, 'Sosunu sen seç', {
      picture: 'french-fries',
      options: [
        pickOne('Patatesin Sosu', 'Cheddar Sos', ['Trüflü Mayonez', 15]),
        pickUpTo(2, 'Üzerine', ['Dana Füme', 30], ['Taze Soğan', 5], ['Jalapeño', 10]),
      ],
    }),
    dish('menu-lemonade', 'Limonata', 75, 'Boyunu ve aromasını sen seç', {
      picture: 'lemonade',
      options: [pickOne('Boy', 'Orta', ['Büyük', 20]), pickOne('Aroma', 'Naneli', 'Çilekli')],
    }),
  ],
};
