/*
 * Builds three dishes that strain the handling of options: one with a great many, one with unusual
 * groups, and one that is reached through an option of the second. The odd plate refers to the
 * sauce plate by id only, so a brand that sells the first must also carry the other among its
 * products.
 */
import { ActionWayInfoEnum } from '../../../src/features/restaurant/data/product';
import { dish, type OptionGroup, pickBetween, pickOne, pickUpTo } from '../menu';

/**
 * Twelve courses, each with 5 kinds in 4 portions, make 12 groups of 20 items, 240 in all. The
 * kind alone sets the price, from 0 to 20.
 */
const COURSES =
  'Ekmek Peynir Turşu Zeytin Sos Baharat Yeşillik Sebze Salata Meze Çerez Tatlı'.split(' ');
const KINDS = 'Sade Acılı Tütsülü Ballı Limonlu'.split(' ');
const PORTIONS = 'Az Normal Bol Çift'.split(' ');

/** More options than anybody reads. */
export const bigPlate = dish(
  'big-plate',
  'Koca Tabak',
  480,
  'Her şeyden biraz, her şey sana göre',
  {
    picture: 'onion-rings',
    options: COURSES.map((course) =>
      pickUpTo(
        5,
        course,
        ...KINDS.flatMap((kind, index) =>
          PORTIONS.map((portion): [string, number] => [`${kind} ${course}, ${portion}`, index * 5]),
        ),
      ),
    ),
  },
);

/**
 * Copies the group and its items instead of changing them. On a group of three with a maximum of
 * 2, it starts with more chosen than allowed.
 */
const allChosen = (group: OptionGroup): OptionGroup => ({
  ...group,
  items: group.items.map((item) => ({ ...item, isDefault: true })),
});

/** What menus shouldn't have, and have all the same. */
export const oddPlate = dish('odd-plate', 'Şefin Tabağı', 260, 'Şef ne isterse', {
  picture: 'french-fries',
  options: [
    pickOne('Yanında', 'Sade', ['Sos Tabağı', 30, 'sauce-plate']),
    { ...pickBetween(1, 1, 'Baharat', 'Kekik', 'Sumak', 'Pul Biber'), max: undefined },
    allChosen(pickUpTo(2, 'Süsleme', 'Maydanoz', 'Susam', 'Nane')),
    { ...pickUpTo(1, 'Tabak Rengi', 'Beyaz', 'Mavi'), kind: ActionWayInfoEnum.removeOut + 1 },
  ],
});

/** Comes with the plate above, and asks for sauces itself. */
export const saucePlate = dish('sauce-plate', 'Sos Tabağı', 60, 'İki sos seç', {
  picture: 'french-fries',
  options: [pickBetween(2, 2, 'Soslar', 'Ketçap', 'Mayonez', 'Barbekü', 'Acı Sos')],
});
