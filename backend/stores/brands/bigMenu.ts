/*
 * Crosses the words of MAINS with those of STYLES to build one very large menu, with a category
 * for each main. Each category is then cut to its share, so the total comes to exactly 1000
 * dishes. Names, prices and pictures depend only on the two positions, so every load gives the
 * same menu.
 */
import { type Category, dish, type Dish } from '../menu';

const MAINS =
  'Avokado Roka Nohut Kinoa Bulgur Mercimek Pancar Havuç Brokoli Ispanak Semizotu Enginar Kabak Patlıcan Biber ' +
  'Domates Salatalık Marul Mısır Bezelye Fasulye Börülce Lahana Karnabahar Kereviz Turp Rezene Pırasa Mantar Zeytin ' +
  'Peynir Hellim Lor Tulum Elma Armut Portakal Greyfurt Nar İncir Üzüm Karpuz Kavun Çilek Mango Ananas Şeftali ' +
  'Kayısı Erik Ceviz Badem Fındık Susam Makarna Erişte Pirinç Karabuğday Firik Siyez Kuşkonmaz';

const STYLES =
  'Klasik Acılı Ekşili Ballı Limonlu Naneli Sumaklı Kekikli Hardallı Yoğurtlu Tahinli Kapari’li Fesleğenli ' +
  'Sarımsaklı Kıtır Közlenmiş Büyük';

/** 60 kinds of salad. */
const categories = MAINS.split(' ');
const PRODUCTS = 1000;

/**
 * These stand at the front of the first category, so its cut to 17 dishes drops the last two
 * styles and not these two.
 */
const unseen: Dish[] = [
  dish('salad-without-picture', 'Resimsiz Salata', 150, 'Henüz kimse fotoğrafını çekmedi', {
    picture: '',
  }),
  dish('salad-with-lost-picture', 'Resmi Kayıp Salata', 155, 'Fotoğrafı bir yerlerde kaldı', {
    picture: 'lost',
  }),
];

/**
 * Prices run from 140 to 250 in steps of 5. Index 2 and position 3 give 14 + 33 = 47, 47 % 23 = 1,
 * so 145.
 */
const salads = (main: string, index: number): Dish[] =>
  STYLES.split(' ').map((style, position) =>
    dish(
      `salad-${index + 1}-${position + 1}`,
      `${style} ${main} Salatası`,
      140 + ((index * 7 + position * 11) % 23) * 5,
      `${main}, mevsim yeşillikleri ve günün sosu`,
      { picture: (index + position) % 3 === 0 ? 'chicken-salad' : 'green-salad' },
    ),
  );

/** A thousand salads, to see how the app copes. */
export const bigMenu: Category[] = categories.map((main, index) => ({
  name: main,
  dishes: [...(index === 0 ? unseen : []), ...salads(main, index)].slice(0, shareOf(index)),
}));

/** The first categories take what is left over. */
function shareOf(index: number): number {
  // 1000 over 60 categories gives 16, with 40 left over.
  const least = Math.floor(PRODUCTS / categories.length);
  // The first 40 categories take 17 and the other 20 take 16: 680 + 320 = 1000. There are only 17
  // styles, so a larger share could not be filled.
  return least + (index < PRODUCTS % categories.length ? 1 : 0);
}
