import type { ChoiceGroup, ItemOption, Product } from '../../src/features/restaurant/data/product';

/** What somebody gets who changes nothing, and the first items of a group that has to be chosen from. */
export const standardOptions = ({ choiceGroups = [] }: Product): ItemOption[] =>
  choiceGroups.flatMap((group) =>
    standardItems(group).map((item) => ({
      choiceGroupId: group.id,
      choiceGroupName: group.name,
      choiceItemId: item.id,
      choiceItemName: item.name,
      actionWayInfoValue: group.actionWayInfo?.value,
      isSelected: true,
    })),
  );

function standardItems({ choiceItems = [], isRequired, min = 0 }: ChoiceGroup) {
  const chosen = choiceItems.filter(({ isDefault }) => isDefault);
  return isRequired && chosen.length < min ? choiceItems.slice(0, min) : chosen;
}

/** Whether something has not been chosen that the product, or a product within it, asks for. */
export function lacksChoice(
  { choiceGroups = [] }: Product,
  options: ItemOption[],
  findPart: (productId: string) => Product | undefined,
): boolean {
  return choiceGroups.some(({ id, isRequired, min = 0, choiceItems = [] }) => {
    const chosen = options.filter((option) => option.isSelected && option.choiceGroupId === id);
    if (isRequired && chosen.length < min) return true;
    return chosen.some(({ choiceItemId, subItemOptions = [] }) => {
      const partId = choiceItems.find((item) => item.id === choiceItemId)?.productOrOptionProductId;
      const part = partId && findPart(partId);
      return part ? lacksChoice(part, subItemOptions, findPart) : false;
    });
  });
}
