/*
 * Runs the choice rules on products written as short texts: builders turn "+cola -water" into
 * groups, an operation gives a changed copy, and helpers turn its selection back into text to
 * compare. The cases go from selecting, through laying a saved basket line over a product, to the
 * options sent back, the minimum check and the prices. Fixtures are shared between cases, so the
 * operations must not write to what they are given.
 */
import type { BasketItemAnswer } from '#/features/basket/data/basketLine';
import type {
  ChoiceGroup,
  ChoiceItem,
  ItemOption,
  Product,
} from '#/features/restaurant/data/product';

import {
  choiceItemsEdit,
  dropdownInputData,
  dropdownInputDataIndex,
  handleTotalPrice,
} from './choicePrices';
import {
  dropdownPressProduct,
  dropdownPressSubProduct,
  initialSubProduct,
  multipleSelectProduct,
  multipleSelectSubProduct,
  productEdit,
  subProduct,
  withNestedProduct,
} from './choices';
import { firstGroupBelowMinimum, itemOptionsOf } from './itemOptions';

const CHANNEL = '10';
const SINGLE = 0;
const MULTIPLE = 1;
const INGREDIENTS = 2;

/** "+cola:5" is a selected item of the price 5, "-cola" one that is not selected and has no price. */
function item(text: string): ChoiceItem {
  // The sign is cut off before the split: "+cola:5" gives the id "cola" and the price "5". A price
  // of "0" is a non-empty string, so it still yields a price entry. The other channel's 99 stands
  // first, so a lookup that ignored the channel would be noticed.
  const [id = '', price] = text.slice(1).split(':');
  return {
    id,
    name: id,
    isDefault: text.startsWith('+'),
    pricesBasedOnSalesChannel: price
      ? [
          { salesChannelId: '20', price: 99 },
          { salesChannelId: CHANNEL, price: Number(price) },
        ]
      : [],
  };
}

/**
 * Items are parted by single spaces. `rules` is spread last and may replace even `choiceItems`.
 */
const group = (id: string, kind: number, items: string, rules: Partial<ChoiceGroup> = {}) => ({
  id,
  name: id,
  actionWayInfo: { value: kind },
  choiceItems: items.split(' ').map(item),
  ...rules,
});

const product = (...choiceGroups: ChoiceGroup[]): Product => ({
  productId: 'p',
  name: 'p',
  choiceGroups,
});

/** A product whose first group, a dropdown, has the other groups under its selected item. */
function productWithNested(items: string, ...nested: ChoiceGroup[]) {
  // The returned `menu` is the group as it was before the nested product was attached; just the
  // copy inside `product` carries that. It still serves as a parent group, since the operations
  // read its id and its selected item from it.
  const menu = group('menu', SINGLE, items);
  return { menu, product: initialSubProduct(product(menu), menu, product(...nested)) };
}

/** The selection as text: "drink: +cola -water". */
const selectionOf = (groups: ChoiceGroup[] | undefined) =>
  groups?.map(
    ({ id, choiceItems = [] }) =>
      `${id}: ${choiceItems.map((one) => (one.isDefault ? '+' : '-') + one.id).join(' ')}`,
  );

/** The groups of nested products that are shown under the product's own. */
const nestedIn = (working: Product | undefined) =>
  working?.choiceGroups?.flatMap((one) => subProduct(one) ?? []);

/**
 * The kind is fixed at 0, even for groups of other kinds. productEdit takes the kind from the
 * product's group and not from the entry, but expected options of ingredients have to override it.
 */
const option = (choiceGroupId: string, text: string, subItemOptions?: ItemOption[]) => ({
  choiceGroupId,
  choiceGroupName: choiceGroupId,
  choiceItemId: text.slice(1),
  choiceItemName: text.slice(1),
  actionWayInfoValue: 0,
  isSelected: text.startsWith('+'),
  ...(subItemOptions && { subItemOptions }),
});

const line = (itemOptions?: ItemOption[]): BasketItemAnswer => ({
  cartItem: { quantity: 1, itemOptions },
});

describe('selecting', () => {
  const drink = group('drink', SINGLE, '+cola -water');
  const sauce = group('sauce', MULTIPLE, '+ketchup -mayonnaise');
  const answer = product(drink, sauce);

  test('changes its own group in a copy and keeps all else', () => {
    const picked = dropdownPressProduct(answer, 'drink', 'water');
    expect(selectionOf(picked?.choiceGroups)).toEqual([
      'drink: -cola +water',
      'sauce: +ketchup -mayonnaise',
    ]);
    // Identity, not mere equality: a group that was not touched must be the very same object, so
    // that its row can be told as unchanged. The original selection must survive as well.
    expect(picked?.choiceGroups?.[1]).toBe(sauce);
    expect(drink.choiceItems[0]?.isDefault).toBe(true);

    const ticked = multipleSelectProduct(answer, 'sauce', 'mayonnaise');
    expect(selectionOf(ticked?.choiceGroups)?.[1]).toBe('sauce: +ketchup +mayonnaise');
    // The sauce group is a new object here, yet the item in it that was not pressed is kept.
    expect(ticked?.choiceGroups?.[1]?.choiceItems?.[0]).toBe(sauce.choiceItems[0]);
    // A second press takes the tick away again. The result is another copy, hence equality and not
    // identity.
    expect(multipleSelectProduct(ticked, 'sauce', 'mayonnaise')).toEqual(answer);
  });

  // Each row presses item "b" and gives the selection before and after. The limit stops adding
  // ticks and not removing them: with a most of 2, "+a -b +c" stays as it is, while "-a +b +c"
  // with a most of 1 still loses b. A most of 0 blocks both ways, and ingredients ignore any limit
  // above 0.
  test.each<[string, number, number | undefined, string, string]>([
    ['ticks up to the most', MULTIPLE, 2, '+a -b -c', '+a +b -c'],
    ['no tick beyond it', MULTIPLE, 2, '+a -b +c', '+a -b +c'],
    ['takes ticks away where there are too many', MULTIPLE, 1, '-a +b +c', '-a -b +c'],
    ['any number without a most', MULTIPLE, undefined, '+a -b +c', '+a +b +c'],
    ['nothing where none may be chosen', MULTIPLE, 0, '-a +b', '-a +b'],
    ['leaves any ingredient out', INGREDIENTS, 1, '-a +b', '-a -b'],
    ['puts any ingredient back', INGREDIENTS, 1, '+a -b', '+a +b'],
  ])('%s', (_, kind, max, before, after) => {
    const changed = multipleSelectProduct(product(group('g', kind, before, { max })), 'g', 'b');
    expect(selectionOf(changed?.choiceGroups)).toEqual([`g: ${after}`]);
  });

  test('attaches a product to the item that stands for it, and not over what was chosen there', () => {
    const menu = group('menu', SINGLE, '+large -small');
    const [large, small] = menu.choiceItems;
    if (!large || !small) throw new Error('No items');
    // Written straight into the item, which is why this case builds a menu of its own.
    large.productOrOptionProductId = 'L';
    const arrive = (working?: Product, id = 'L') =>
      withNestedProduct(working, 'menu', id, product(drink), undefined);

    const attached = arrive(product(menu));
    expect(selectionOf(nestedIn(attached))).toEqual(['drink: +cola -water']);
    const picked = dropdownPressSubProduct(attached, menu, 'drink', 'water');
    // The item already has its product, so a second arrival gives back the same object and the
    // choice of water is not reset.
    expect(arrive(picked)).toBe(picked);
    // The small item stands for no product "L", so a product that arrives after the user has moved
    // on is dropped.
    const other = dropdownPressProduct(product(menu), 'menu', 'small');
    expect(arrive(other)).toBe(other);
  });

  test('reaches the groups of a nested product', () => {
    const { menu, product: working } = productWithNested('+large -small', drink, sauce);
    const picked = dropdownPressSubProduct(working, menu, 'drink', 'water');
    const ticked = multipleSelectSubProduct(picked, menu, 'sauce', 'ketchup');
    expect(selectionOf(nestedIn(ticked))).toEqual([
      'drink: -cola +water',
      'sauce: -ketchup -mayonnaise',
    ]);

    // This parent group names the small item as selected. That item has no nested product, so the
    // press below changes nothing.
    const other = group('menu', SINGLE, '-large +small');
    expect(nestedIn(dropdownPressProduct(ticked, 'menu', 'small'))).toEqual([]);
    expect(dropdownPressSubProduct(ticked, other, 'drink', 'cola')).toEqual(ticked);
    // With no item selected, the nested product is attached to none and also removed from the
    // large item that had it.
    const none = initialSubProduct(ticked, group('menu', SINGLE, '-large -small'), answer);
    expect(nestedIn(none)).toEqual([]);
  });
});

describe('changing a basket line', () => {
  const defaults = product(
    group('drink', SINGLE, '+cola -water'),
    group('sauce', MULTIPLE, '+ketchup -mayonnaise'),
    group('inside', INGREDIENTS, '+onion +tomato'),
  );

  // Each row lays a line's options over the same defaults. A missing entry means different things
  // by kind: an ingredient keeps its default, since all ingredients are listed in a line, whereas
  // several-choice items without an entry were cleared. A single choice that is gone from the menu
  // leaves its group empty instead of falling back to the default.
  test.each<[string, ItemOption[] | undefined, string[]]>([
    [
      'takes over every choice',
      [
        option('drink', '+water'),
        option('sauce', '+mayonnaise'),
        option('inside', '-onion'),
        option('inside', '+tomato'),
      ],
      ['drink: -cola +water', 'sauce: -ketchup +mayonnaise', 'inside: -onion +tomato'],
    ],
    [
      'leaves out what was taken out or cleared altogether',
      [option('drink', '+cola'), option('inside', '-onion'), option('inside', '-tomato')],
      ['drink: +cola -water', 'sauce: -ketchup -mayonnaise', 'inside: -onion -tomato'],
    ],
    [
      'leaves in what the menu has gained since',
      [option('drink', '+cola'), option('inside', '-onion')],
      ['drink: +cola -water', 'sauce: -ketchup -mayonnaise', 'inside: -onion +tomato'],
    ],
    [
      'selects nothing when the menu no longer has the choice',
      [option('drink', '+ayran'), option('sauce', '+chili')],
      ['drink: -cola -water', 'sauce: -ketchup -mayonnaise', 'inside: +onion +tomato'],
    ],
    [
      'keeps the defaults when the line says nothing about options',
      undefined,
      ['drink: +cola -water', 'sauce: +ketchup -mayonnaise', 'inside: +onion +tomato'],
    ],
  ])('%s', (_, itemOptions, selection) => {
    expect(selectionOf(productEdit(defaults, line(itemOptions))?.choiceGroups)).toEqual(selection);
  });

  test('lays the nested choices over the item that they were made for', () => {
    const nested = product(
      group('drink', SINGLE, '+cola -water'),
      group('sauce', MULTIPLE, '+ketchup'),
    );
    // The saved water belongs to the large item. Under the small one no entry is found, so the
    // nested product keeps its defaults.
    const saved = line([option('menu', '+large', [option('drink', '+water')])]);
    const edited = (items: string) =>
      selectionOf(productEdit(nested, saved, group('menu', SINGLE, items))?.choiceGroups);

    expect(edited('+large -small')).toEqual(['drink: -cola +water', 'sauce: -ketchup']);
    expect(edited('-large +small')).toEqual(['drink: +cola -water', 'sauce: +ketchup']);
  });
});

describe('the options of a basket line', () => {
  test('are the selected items, all ingredients, and nested options under their item', () => {
    const { product: working } = productWithNested(
      '+large -small',
      group('inside', INGREDIENTS, '+onion -tomato'),
      group('sauce', MULTIPLE, '-ketchup'),
    );
    // The unticked ketchup is not sent, but the tomato that was taken out is, marked as not
    // selected.
    expect(working && itemOptionsOf(working)).toEqual([
      {
        ...option('menu', '+large'),
        subItemOptions: [
          { ...option('inside', '+onion'), actionWayInfoValue: INGREDIENTS },
          { ...option('inside', '-tomato'), actionWayInfoValue: INGREDIENTS },
        ],
      },
    ]);
  });

  test('keep what a line has under an item whose product has not come', () => {
    // Price and quantity are set as on a line that has come back; the options sent again must lack
    // both.
    const water = { ...option('drink', '+water'), price: 3, quantity: 1 };
    const noIce = { ...option('drink', '-ice'), price: 1, quantity: 1 };
    const saved = [option('menu', '+large', [water, noIce])];
    const large = product(group('menu', SINGLE, '+large:5 -small:4'));
    expect(itemOptionsOf(large, saved)).toEqual([
      option('menu', '+large', [option('drink', '+water'), option('drink', '-ice')]),
    ]);
    // 5 for the large item and 3 for the saved water. The ice is not selected, so its 1 does not
    // count.
    expect(handleTotalPrice(large, CHANNEL, saved)).toBe(8);

    // Nothing was saved under the small item, so the options of the large one are neither sent nor
    // paid: 4 is left.
    const small = dropdownPressProduct(large, 'menu', 'small');
    expect(small && itemOptionsOf(small, saved)).toEqual([option('menu', '+small')]);
    expect(handleTotalPrice(small, CHANNEL, saved)).toBe(4);
  });

  const two = { isRequired: true, min: 2 };
  // The number is a position in the list where each group is followed by the groups nested under
  // its selected item. For the nested row that is menu 0, a 1, b 2. Once the small item is picked,
  // b drops out of the list and its unmet minimum no longer matters, hence -1.
  test.each<[string, number, Product | undefined]>([
    ['a single choice is never counted', -1, product(group('a', SINGLE, '-x', two))],
    ['too few of several choices', 0, product(group('a', MULTIPLE, '+x -y', two))],
    ['too few, but not required', -1, product(group('a', MULTIPLE, '+x -y', { min: 2 }))],
    [
      'ingredients count whether or not they are taken out',
      -1,
      product(group('a', INGREDIENTS, '-x -y', two)),
    ],
    ['the first of two', 1, product(group('a', 3, '+x'), group('b', 3, '-x', two))],
    [
      'nested groups count where they are shown',
      2,
      productWithNested('+large', group('a', SINGLE, '+x'), group('b', MULTIPLE, '-x', two))
        .product,
    ],
    [
      'groups under an item that is not selected do not count',
      -1,
      dropdownPressProduct(
        productWithNested('+large -small', group('b', MULTIPLE, '-x', two)).product,
        'menu',
        'small',
      ),
    ],
  ])('%s', (_, position, working) => {
    expect(working && firstGroupBelowMinimum(working)).toBe(position);
  });
});

describe('prices', () => {
  test('the sum takes what is selected, nested items too, and nothing under other items', () => {
    const { product: working } = productWithNested(
      '+large:5 -small:4',
      group('drink', MULTIPLE, '+cola:2 -water:3'),
    );
    // 5 for the large item plus 2 for the cola in it. After the switch the large item keeps its
    // nested product, but is not selected, so just the small one's 4 remains.
    expect(handleTotalPrice(working, CHANNEL)).toBe(7);
    expect(handleTotalPrice(dropdownPressProduct(working, 'menu', 'small'), CHANNEL)).toBe(4);
    expect(handleTotalPrice(undefined, CHANNEL)).toBe(0);
    expect(handleTotalPrice(product(group('a', MULTIPLE, '+free')), CHANNEL)).toBe(0);
  });

  test('labels name a price above 0', () => {
    // A price of 0 and no price at all both give the bare name.
    const drink = group('drink', SINGLE, '-water:0 +cola:12.5 -tap');
    expect(dropdownInputData(drink, CHANNEL, '₺').map(({ title }) => title)).toEqual([
      'water',
      'cola +12.5 ₺',
      'tap',
    ]);
    expect(dropdownInputDataIndex(drink.choiceItems, '₺', CHANNEL)).toEqual({
      findIndex: 1,
      value: 'cola +12.5 ₺',
    });
    // Without a selected item the index is -1 and the field's text is empty.
    expect(dropdownInputDataIndex([], '₺', CHANNEL)).toEqual({ findIndex: -1, value: '' });
  });

  test('a group shows its selected items, and of ingredients those taken out', () => {
    const shown = (kind: number) =>
      choiceItemsEdit(group('a', kind, '+x:0 -y'), CHANNEL).choiceItemsIsDefault.map(
        ({ id, price }) => [id, price],
      );
    // The price comes as text, so 0 reads "0" and is not lost, while an item without a price has
    // none.
    expect(shown(MULTIPLE)).toEqual([['x', '0']]);
    expect(shown(INGREDIENTS)).toEqual([['y', undefined]]);

    // An item without `isDefault` counts as not selected. The item list given in the rules
    // replaces the "+x" built from the text.
    const unmarked = group('a', MULTIPLE, '+x', { choiceItems: [{ id: 'x', name: 'x' }] });
    expect(choiceItemsEdit(unmarked, CHANNEL).choiceItemsIsDefault).toEqual([]);
  });
});
