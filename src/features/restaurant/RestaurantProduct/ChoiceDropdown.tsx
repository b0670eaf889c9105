/*
 * Shows a choice group as a dropdown and passes the picked item to the page's shared selection.
 * The rows, the chosen index and the shown value are derived from the group on each render, so
 * nothing is stored here. A pick changes the selection through the provider's handlers.
 */
import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { DropdownInput } from '#/ui/Dropdown/DropdownInput';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { ChoiceGroup } from '../data/product';
import { itemOptionClickEvent } from '../productPageEvents';
import { dropdownInputData, dropdownInputDataIndex } from '../rules/choicePrices';
import { useGroupSelection } from './RestaurantDetailProvider';

interface ChoiceDropdownProps {
  /**
   * Its choiceItems may be missing; the chosen index is then looked up in an empty list.
   */
  group: ChoiceGroup;
  /** The group whose item stands for the product that this one belongs to. */
  parentGroup?: ChoiceGroup;
  salesChannelId: string;
}

/** A group of which exactly one item is chosen. */
export function ChoiceDropdown({ group, parentGroup, salesChannelId }: ChoiceDropdownProps) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { themeColor } = useTheme();
  const { currency, handleDropdownPress, handleSubDropdownPress } = useGroupSelection();
  const { findIndex, value } = dropdownInputDataIndex(
    group.choiceItems ?? [],
    currency,
    salesChannelId,
  );
  // A nested group needs its parent as well, so its picks take the handler that receives both.
  // Without parentGroup the group's own id is enough.
  const pick = (itemId: string) =>
    parentGroup
      ? handleSubDropdownPress(group.id, itemId, parentGroup)
      : handleDropdownPress(group.id, itemId);
  return (
    <DropdownInput
      label={group.name}
      isRequired={group.isRequired}
      value={value}
      initialIndex={findIndex}
      color={themeColor}
      data={dropdownInputData(group, salesChannelId, currency)}
      onClick={() => itemOptionClickEvent(merchant, group.id, group.name, isLoggedIn)}
      onSelected={(_index, row) => row && pick(row.value)}
    />
  );
}
