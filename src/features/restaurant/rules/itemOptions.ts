import {
  ActionWayInfoEnum,
  type ChoiceGroup,
  type ChoiceItem,
  type ItemOption,
  type Product,
} from '#/features/restaurant/data/product';

/**
 * The options that a basket line is sent with. Nothing when the product's groups are not known yet. A line that
 * is being changed keeps what it has under an item whose own product could not be fetched, or not yet.
 */
export const itemOptionsOf = (
  { choiceGroups }: Product,
  saved?: ItemOption[],
): ItemOption[] | undefined =>
  choiceGroups?.flatMap((group) =>
    sentItems(group).map((item) => {
      const nested = item.productOption?.choiceGroups;
      const option = optionOf(group, item);
      const subItemOptions =
        nested?.flatMap(plainOptions) ?? optionsUnder(saved, group.id, item.id)?.map(asSent);
      return subItemOptions ? { ...option, subItemOptions } : option;
    }),
  );

/** What a basket line has of the product that this item of this group stands for. */
export const optionsUnder = (
  options: ItemOption[] | undefined,
  groupId: string,
  itemId: string | undefined,
): ItemOption[] | undefined =>
  options?.find(
    ({ choiceGroupId, choiceItemId }) => choiceGroupId === groupId && choiceItemId === itemId,
  )?.subItemOptions;

/**
 * The position of the first group with too few choices, counted as the screen lists them: each group is
 * followed by the groups of its nested products. -1 when there is none.
 */
export const firstGroupBelowMinimum = (product: Product): number =>
  groupsInOrder(product).findIndex(({ group }) => isBelowMinimum(group));

/** Tells the group at a position from all others. Two items may stand for the same product, with the same groups. */
export function groupKeyAt(product: Product, position: number): string | undefined {
  const found = groupsInOrder(product)[position];
  return found && groupKey(found.group, found.parentGroup);
}

export const groupKey = (group: ChoiceGroup, parentGroup?: ChoiceGroup): string =>
  `${parentGroup?.id ?? ''} ${group.id}`;

const groupsInOrder = ({
  choiceGroups,
}: Product): { group: ChoiceGroup; parentGroup?: ChoiceGroup }[] =>
  (choiceGroups ?? []).flatMap((parentGroup) => [
    { group: parentGroup },
    ...sentItems(parentGroup)
      .flatMap(({ productOption }) => productOption?.choiceGroups ?? [])
      .map((group) => ({ group, parentGroup })),
  ]);

/** Ingredients are all sent, the ones taken out too; of other groups, what is selected. */
function sentItems({ actionWayInfo, choiceItems }: ChoiceGroup) {
  const items = choiceItems ?? [];
  return actionWayInfo?.value === ActionWayInfoEnum.removeOut
    ? items
    : items.filter(({ isDefault }) => isDefault);
}

/** Whether the group keeps its product out of the basket. */
export function isBelowMinimum(group: ChoiceGroup) {
  const { actionWayInfo, isRequired, min } = group;
  if (actionWayInfo?.value === ActionWayInfoEnum.none || !isRequired) return false;
  return sentItems(group).length < (min ?? 0);
}

/** Lines come back with what their options cost. That is for the back end to say. */
const asSent = ({ price: _price, quantity: _quantity, ...option }: ItemOption): ItemOption =>
  option;

const plainOptions = (group: ChoiceGroup) => sentItems(group).map((item) => optionOf(group, item));

const optionOf = (group: ChoiceGroup, item: ChoiceItem): ItemOption => ({
  choiceGroupId: group.id,
  choiceGroupName: group.name,
  choiceItemId: item.id,
  choiceItemName: item.name,
  actionWayInfoValue: group.actionWayInfo?.value,
  isSelected: item.isDefault === true,
});
