/*
 * Describes a pizza brand with pizzas, a menu for two pizzas, pasta and the shared drinks. The two
 * whole pizzas share the groups for size and dough, while the menu has a group of its own for each
 * of its pizzas. The slice is the one dish limited to certain channels.
 */
import { type Brand, dish, drinks, ingredients, pickOne, pickUpTo } from '../menu';

/**
 * The extras are the same for both pizzas: the largest size makes the 230 one 370 and the 290 one
 * 430, before any discount.
 */
const size = pickOne('Boy', 'Orta (26 cm)', ['Büyük (32 cm)', 70], ['Dev (40 cm)', 140]);
/**
 * The thin crust is preselected because it comes first. Reordering the items would change the
 * default, and with it perhaps the starting price.
 */
const dough = pickOne('Hamur', 'İnce', 'Klasik', ['Peynir Dolgulu Kenar', 45]);

export const tasovaPizza: Brand = {
  id: 'tasova-pizza',
  name: 'Taşova Pizza',
  kitchens: ['PIZZA'],
  earnings: 7,
  menu: [
    {
      name: 'Pizzalar',
      dishes: [
        dish('pizza-margherita', 'Margarita', 230, 'Domates sos, mozzarella, taze fesleğen', {
          options: [size, dough, ingredients('Fesleğen')],
        }),
        dish('pizza-mixed', 'Karışık Pizza', 290, 'Sucuk, salam, mantar, mısır, biber ve zeytin', {
          discountedPrice: 249,
          options: [
            size,
            dough,
            ingredients('Mantar', 'Mısır', 'Biber', 'Zeytin'),
            pickUpTo(
              4,
              'Ekstra',
              ['Mozzarella', 30],
              ['Sucuk', 35],
              ['Mantar', 20],
              ['Zeytin', 15],
            ),
          ],
        }),
        dish('pizza-slice', 'Öğle Dilimi', 95, 'Günün pizzasından büyük bir dilim', {
          channels: ['Pickup', 'QR'],
        }),
      ],
    },
    {
      name: 'Menüler',
      dishes: [
        dish('pizza-menu', 'İki Orta Pizza Menü', 480, 'İki orta boy pizza ve 1 litre kola', {
          options: [
            pickOne('Birinci Pizza', 'Margarita', ['Karışık', 30]),
            pickOne('İkinci Pizza', 'Margarita', ['Karışık', 30]),
          ],
        }),
      ],
    },
    {
      name: 'Makarnalar',
      dishes: [
        dish('spaghetti', 'Spagetti Bolonez', 210, 'Ağır ateşte pişmiş kıymalı sos, parmesan'),
      ],
    },
    drinks(),
  ],
};
