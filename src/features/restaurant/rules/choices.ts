import type { BasketItemAnswer } from '#/features/basket/data/basketLine';
import {
  ActionWayInfoEnum,
  type ChoiceGroup,
  type ChoiceItem,
  type ItemOption,
  MULTIPLE_CHOICE,
  type Product,
} from '#/features/restaurant/data/product';

import { optionsUnder } from './itemOptions';

// The user's selection lives in a copy of the product, in which `isDefault` means "selected now". Every
// operation gives a new copy and keeps the groups and items that it does not change, so that rows which
// stay the same can be told by identity.

type MaybeProduct = Product | undefined;

/** Picks the group's one item. */
export const dropdownPressProduct = (product: MaybeProduct, groupId: string, itemId: string) =>
  changeItems(product, groupId, (item) => select(item, item.id === itemId));

/** Ticks an item, or takes the tick away, as far as the group's rules allow it. */
export const multipleSelectProduct = (product: MaybeProduct, groupId: string, itemId: string) =>
  changeItems(product, groupId, (item, group) =>
    item.id === itemId && mayToggle(item, group) ? select(item, !item.isDefault) : item,
  );

/** A group without `max` has no limit, and one with 0 cannot be changed. Ingredients may all be left out. */
function mayToggle({ isDefault }: ChoiceItem, group: ChoiceGroup): boolean {
  const { actionWayInfo, max, choiceItems = [] } = group;
  if (typeof max !== 'number') return true;
  const isMore = actionWayInfo?.value === MULTIPLE_CHOICE && !isDefault;
  return max > 0 && (!isMore || choiceItems.filter((item) => item.isDefault).length < max);
}

/** The same two for a group of the product that the parent group's selected item stands for. */
export const dropdownPressSubProduct = (
  product: MaybeProduct,
  parentGroup: ChoiceGroup,
  groupId: string,
  itemId: string,
) =>
  changeSubProduct(product, parentGroup, (nested) => dropdownPressProduct(nested, groupId, itemId));

export const multipleSelectSubProduct = (
  product: MaybeProduct,
  parentGroup: ChoiceGroup,
  groupId: string,
  itemId: string,
) =>
  changeSubProduct(product, parentGroup, (nested) =>
    multipleSelectProduct(nested, groupId, itemId),
  );

/** Attaches a nested product to the group's selected item, and takes it from all others. */
export function initialSubProduct(product: MaybeProduct, group: ChoiceGroup, nested: Product) {
  const selectedId = selectedItemOf(group)?.id;
  return changeItems(product, group.id, (item) => {
    const productOption = item.id === selectedId ? nested : undefined;
    return item.productOption === productOption ? item : { ...item, productOption };
  });
}

/**
 * Gives the group's selected item the product that it stands for, now that this has come. Meanwhile another item may
 * have been picked; and one that has its product already keeps it with all that was chosen there.
 */
export function withNestedProduct(
  product: MaybeProduct,
  groupId: string,
  nestedId: string,
  nested: Product,
  basketItem: BasketItemAnswer | undefined,
): MaybeProduct {
  const group = product?.choiceGroups?.find(({ id }) => id === groupId);
  if (!group) return product;
  const selected = selectedItemOf(group);
  if (selected?.productOrOptionProductId !== nestedId || selected.productOption) return product;
  return initialSubProduct(product, group, productEdit(nested, basketItem, group) ?? nested);
}

/** The groups of the nested product that belongs to the group's selected item. */
export const subProduct = (group: ChoiceGroup): ChoiceGroup[] | undefined =>
  selectedItemOf(group)?.productOption?.choiceGroups;

/**
 * Lays the choices of a basket line over a product. For a nested product, the parent group says under which
 * item it stands: the choices made under another item are not its own.
 */
export function productEdit(
  product: MaybeProduct,
  basketItem: BasketItemAnswer | undefined,
  parentGroup?: ChoiceGroup,
): MaybeProduct {
  if (!product || !basketItem) return product;
  const saved = basketItem.cartItem?.itemOptions;
  const options = parentGroup
    ? optionsUnder(saved, parentGroup.id, selectedItemOf(parentGroup)?.id)
    : saved;
  return {
    ...product,
    choiceGroups: product.choiceGroups?.map((group) => withChoices(group, options)),
  };
}

function withChoices(group: ChoiceGroup, options: ItemOption[] | undefined): ChoiceGroup {
  const choiceItems = group.choiceItems ?? [];
  if (!options) return { ...group, choiceItems };
  const entries = options.filter(({ choiceGroupId }) => choiceGroupId === group.id);
  const isSelected = selectionIn(entries, group.actionWayInfo?.value);
  return { ...group, choiceItems: choiceItems.map((item) => select(item, isSelected(item))) };
}

/** How a line's entries for a group of this kind decide about the group's items. */
function selectionIn(entries: ItemOption[], kind?: number): (item: ChoiceItem) => boolean {
  const states = new Map(entries.map((entry) => [entry.choiceItemId, entry.isSelected]));
  // Ingredients are all listed, so one without an entry is new on the menu.
  if (kind === ActionWayInfoEnum.removeOut)
    return (item) => states.get(item.id) ?? item.isDefault === true;

  // Ticks that were all taken away leave no entry. That is the user's choice too, and stays.
  const hasChoice = kind === MULTIPLE_CHOICE || entries.some((entry) => entry.isSelected);
  return (item) => (hasChoice ? states.get(item.id) === true : item.isDefault === true);
}

export const selectedItemOf = ({ choiceItems }: ChoiceGroup) =>
  choiceItems?.find(({ isDefault }) => isDefault);

const select = (item: ChoiceItem, isDefault: boolean) =>
  item.isDefault === isDefault ? item : { ...item, isDefault };

function changeSubProduct(
  product: MaybeProduct,
  parentGroup: ChoiceGroup,
  change: (nested: Product) => MaybeProduct,
) {
  const selectedId = selectedItemOf(parentGroup)?.id;
  return changeItems(product, parentGroup.id, (item) =>
    item.id === selectedId && item.productOption
      ? { ...item, productOption: change(item.productOption) }
      : item,
  );
}

function changeItems(
  product: MaybeProduct,
  groupId: string,
  change: (item: ChoiceItem, group: ChoiceGroup) => ChoiceItem,
): MaybeProduct {
  return (
    product && {
      ...product,
      choiceGroups: product.choiceGroups?.map((group) =>
        group.id === groupId
          ? { ...group, choiceItems: group.choiceItems?.map((item) => change(item, group)) }
          : group,
      ),
    }
  );
}
