import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { ActionWayInfoEnum, type ChoiceGroup } from '../data/product';
import { MultipleSelect } from '../MultipleSelect/MultipleSelect';
import { choiceItemsEdit, type PricedChoiceItem } from '../rules/choicePrices';
import { groupKey } from '../rules/itemOptions';
import { useGroupSelection } from './RestaurantDetailProvider';
import { useGroupInView } from './useGroupInView';

interface ChoiceListProps {
  group: ChoiceGroup;
  /** The group whose item stands for the product that this one belongs to. */
  parentGroup?: ChoiceGroup;
  salesChannelId: string;
  onToggleItem: (item: PricedChoiceItem) => void;
  onOpen?: () => void;
}

/** A group of which several items can be ticked, or ingredients left out. */
export function ChoiceList({
  group,
  parentGroup,
  salesChannelId,
  onToggleItem,
  onOpen,
}: ChoiceListProps) {
  const translate = useTranslate();
  const { error, currency } = useGroupSelection();
  const { view, showWhole } = useGroupInView(groupKey(group, parentGroup));
  const { choiceItems, choiceItemsIsDefault: chosen } = choiceItemsEdit(group, salesChannelId);
  const { min = 0, max } = group;
  const takesOut = group.actionWayInfo?.value === ActionWayInfoEnum.removeOut;
  const isFailing = error && min > chosen.length;

  return (
    <View ref={view} collapsable={false}>
      <MultipleSelect
        box={takesOut}
        list={choiceItems}
        value={chosen}
        labelKey="name"
        valueKey="id"
        placeholder={group.name}
        description={
          takesOut || typeof max !== 'number'
            ? ''
            : translate('restaurantProduct.maxValue', { maxValue: max })
        }
        currency={currency}
        maxChoice={max === chosen.length}
        opened={isFailing || null}
        error={
          isFailing && group.isRequired
            ? translate('restaurantProduct.minValue', { minValue: min })
            : ''
        }
        onToggle={(isOpen) => {
          if (!isOpen) return;
          showWhole();
          onOpen?.();
        }}
        onChangeValue={([item]) => item && onToggleItem(item)}
      />
    </View>
  );
}
