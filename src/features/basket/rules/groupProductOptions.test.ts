import type { ItemOption } from '#/features/restaurant/data/product';

import { groupProductOptions } from './groupProductOptions';

const SINGLE = 0;
const INGREDIENTS = 2;

const option = (group: string, name: string, more: Partial<ItemOption> = {}): ItemOption => ({
  choiceGroupId: group,
  choiceGroupName: group,
  choiceItemId: name,
  choiceItemName: name,
  actionWayInfoValue: SINGLE,
  isSelected: true,
  ...more,
});
const kept = { actionWayInfoValue: INGREDIENTS };
const takenOut = { ...kept, isSelected: false };
const menu = (name: string, ...subItemOptions: ItemOption[]) =>
  option('Menü', name, { subItemOptions });

test.each<[string, ItemOption[] | undefined, string]>([
  ['nothing', undefined, ''],
  [
    'a group met again stays where it was',
    [option('Sos', 'Ketçap'), option('Boy', 'Büyük'), option('Sos', 'Mayonez')],
    'Sos: Ketçap, Mayonez\nBoy: Büyük',
  ],
  [
    'only what was taken out',
    [option('İçindekiler', 'Soğan', kept), option('İçindekiler', 'Domates', takenOut)],
    'İçindekiler: Domates',
  ],
  ['ingredients that all stay', [option('İçindekiler', 'Soğan', kept)], ''],
  [
    'each menu with its own drink',
    [
      menu('Burger', option('İçecek', 'Kola'), option('İçecek', 'Su')),
      menu('Dürüm', option('İçecek', 'Ayran'), option('İçindekiler', 'Soğan', kept)),
      option('Menü', 'Peçete', { subItemOptions: [] }),
    ],
    'Menü: Burger\nİçecek: Kola, Su\nMenü: Dürüm\nİçecek: Ayran\nMenü: Peçete',
  ],
])('%s', (_, options, text) => expect(groupProductOptions(options)).toBe(text));
