import { ActionWayInfoEnum, type ItemOption } from '#/features/restaurant/data/product';

/**
 * What was chosen for a product, a line for each group: "Sos: Ketçap, Mayonez". An option with options of its own
 * has a line to itself, and theirs below it. Of ingredients, only those that were taken out are named.
 */
export function groupProductOptions(options?: readonly ItemOption[] | null): string {
  const lines = new Map<string, { group?: string; items: string[] }>();
  const add = ({ choiceGroupName: group, choiceItemName }: ItemOption, key: string) => {
    if (!choiceItemName) return;
    const line = lines.get(key) ?? { group, items: [] };
    line.items.push(choiceItemName);
    lines.set(key, line);
  };

  (options ?? []).filter(isNamed).forEach((option, index) => {
    const nested = option.subItemOptions ?? [];
    const place = nested.length > 0 ? `${index}` : '';
    add(option, keyOf(option, place));
    nested.filter(isNamed).forEach((part) => add(part, keyOf(part, `${place} nested`)));
  });
  return [...lines.values()]
    .map(({ group, items }) => (group ? `${group}: ` : '') + items.join(', '))
    .join('\n');
}

const keyOf = ({ choiceGroupName }: ItemOption, place: string) => `${place}|${choiceGroupName}`;

const isNamed = ({ actionWayInfoValue, isSelected }: ItemOption) =>
  actionWayInfoValue !== ActionWayInfoEnum.removeOut || !isSelected;
