import type { CartBlock, CartItem } from '#/features/basket/data/cart';

import type { CatalogProduct, CatalogTab } from '../data/storeCatalog';
import { campaignTabUtils, filterProductsByIdsForCampaignTab } from './campaignTab';
import { getFilteredList } from './getFilteredList';
import { menuRowsOf, tabRectangles, viewableTab } from './menuRows';

const product = (id: string, search = id): CatalogProduct => ({
  id,
  productName: id,
  price: 1,
  search,
});
const tab = (id: string, ...sections: CatalogProduct[][]): CatalogTab => ({
  id,
  label: id,
  direction: 'horizontal',
  data: sections.map((data, index) => ({
    id: `${id}${index}`,
    label: `${id}${index}`,
    direction: index === 1 ? 'vertical' : 'horizontal',
    data,
  })),
});
const dishes = (count: number) => Array.from({ length: count }, (_, index) => product(`${index}`));

const menu = [
  tab('a', [product('pizza'), product('cola')], [product('cig-kofte', 'cig kofte')]),
  tab('b', [product('pizza')]),
];
const namesIn = (tabs: CatalogTab[]) =>
  tabs.map(({ id, data }) => [id, ...data.map((section) => section.data.map(({ id }) => id))]);

test('a line of the menu stands where its tab says', () => {
  const tabs = [tab('a', dishes(3), dishes(3)), tab('b', dishes(1)), tab('c', [], dishes(2))];
  const rows = menuRowsOf(tabs);
  const ends = rows.map(({ y, height }) => y + height);
  expect(rows.slice(1).map(({ y }) => y)).toEqual(ends.slice(0, -1));
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);

  const firstLines = tabs.map(({ id }) => rows.find(({ key }) => key.startsWith(`${id}/`))?.y);
  const [header, pinned] = [420, 102];
  expect(tabRectangles(tabs, header, pinned).map(({ y }) => y)).toEqual(
    firstLines.map((y = NaN) => y + header - pinned),
  );
  expect(rows.map(({ kind }) => kind).filter((kind) => kind === 'pair')).toHaveLength(3);
});

test.each([
  ['the top', 0, 0],
  ['a dish that stands alone', 1240, 1],
  ['a dish that has begun to leave', 1400, 2],
  ['the end of the last', 3000, 2],
])('the strip shows the tab at %s', (_, offset, index) => {
  // The tabs begin at 300, 1272 and 1432.
  const places = tabRectangles(
    [tab('a', dishes(8)), tab('b', dishes(1)), tab('c', dishes(16))],
    400,
    100,
  );
  expect(viewableTab(places, { offset, height: 700 }, 100)).toBe(index);
});

test.each([
  [
    'p',
    [
      ['a', ['pizza', 'cola'], ['cig-kofte']],
      ['b', ['pizza']],
    ],
  ],
  [
    'PİZZA',
    [
      ['a', ['pizza']],
      ['b', ['pizza']],
    ],
  ],
  ['çiğ', [['a', ['cig-kofte']]]],
  ['pizza ', []],
])('a search for "%s" leaves what fits', (text, left) => {
  expect(namesIn(getFilteredList(text, menu))).toEqual(left);
});

test('products show how many of them are in the basket, if it is this restaurant’s', () => {
  const line = (productId: string, quantity: number) =>
    ({ productId, quantity, storeId: 'here' }) as CartItem;
  const cart: CartBlock = { items: [line('pizza', 1), line('pizza', 2), line('soup', 1)] };
  const quantities = (storeId: string) =>
    getFilteredList('', menu, cart, storeId).map(({ data }) => data[0]?.data[0]?.quantity);
  expect(quantities('here')).toEqual([3, 3]);
  expect(quantities('elsewhere')).toEqual([undefined, undefined]);
  expect(menu[0]?.data[0]?.data[0]).not.toHaveProperty('quantity');
});

test('a campaign’s products stand in a tab of their own, each once', () => {
  const found = filterProductsByIdsForCampaignTab(menu, ['cig-kofte', 'pizza', 'soup']);
  expect(namesIn([campaignTabUtils(found, 'Coupon')])).toEqual([['0', ['pizza', 'cig-kofte']]]);
  expect(campaignTabUtils(found, 'Coupon').data[0]?.label).toBe('Kuponlu Ürünler');
  expect(campaignTabUtils(found).label).toBe('Kampanyalı Ürünler');
  expect(filterProductsByIdsForCampaignTab(menu)).toEqual([]);
});
