/*
 * Shows a choice group as an expandable list of items to tick, and passes each tick to the page's
 * shared selection. What is chosen is read from the group itself, so a tick shows once the
 * provider has changed that group. The provider's error flag opens a group that has too few items,
 * and opening a group asks for the whole of it to be brought into view.
 */
import { View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import { ActionWayInfoEnum, type ChoiceGroup } from '../data/product';
import { MultipleSelect } from '../MultipleSelect/MultipleSelect';
import { itemOptionChangedEvent, itemOptionClickEvent } from '../productPageEvents';
import { choiceItemsEdit, type PricedChoiceItem } from '../rules/choicePrices';
import { groupKey } from '../rules/itemOptions';
import { useGroupSelection } from './RestaurantDetailProvider';
import { useGroupInView } from './useGroupInView';

interface ChoiceListProps {
  group: ChoiceGroup;
  /** The group whose item stands for the product that this one belongs to. */
  parentGroup?: ChoiceGroup;
  salesChannelId: string;
}

/** A group of which several items can be ticked, or ingredients left out. */
export function ChoiceList({ group, parentGroup, salesChannelId }: ChoiceListProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { error, currency, handleMultipleSelect, handleSubMultipleSelect } = useGroupSelection();
  // The key is made from the parent too, not from the group alone.
  const { view, showWhole } = useGroupInView(groupKey(group, parentGroup));
  const { choiceItems, choiceItemsIsDefault: chosen } = choiceItemsEdit(group, salesChannelId);
  // Without a min nothing can be missing, so such a group never fails. Without a numeric max no
  // limit is described.
  const { min = 0, max } = group;
  const takesOut = group.actionWayInfo?.value === ActionWayInfoEnum.removeOut;
  // With a min of 2 and one item chosen the group fails, but only while the provider reports an
  // error; until then nothing is marked. The message itself appears for required groups only.
  const isFailing = error && min > chosen.length;

  // Called with the first item of a change, and not at all when the change is empty.
  const toggle = (item: PricedChoiceItem) => {
    // Returns before the event below, so changes in a nested group aren't reported from here.
    if (parentGroup) return handleSubMultipleSelect(group.id, item.id, parentGroup);
    itemOptionChangedEvent(merchant, item, isLoggedIn);
    handleMultipleSelect(group.id, item.id);
  };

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
          // Closing needs neither scrolling nor a report.
          if (!isOpen) return;
          showWhole();
          // Only nested groups report being opened; a group without a parent reports its changes
          // in toggle instead.
          if (parentGroup) itemOptionClickEvent(merchant, group.id, group.name, isLoggedIn);
        }}
        onChangeValue={([item]) => item && toggle(item)}
      />
    </View>
  );
}
