import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import { ActionWayInfoEnum, type ChoiceGroup, MULTIPLE_CHOICE } from '../data/product';
import { itemOptionClickEvent } from '../productPageEvents';
import { ChoiceDropdown } from './ChoiceDropdown';
import { ChoiceList } from './ChoiceList';
import { useGroupSelection } from './RestaurantDetailProvider';
import { UnknownGroup } from './UnknownGroup';

interface RestaurantDropdownProductItemProps {
  group: ChoiceGroup;
  /** Its selected item stands for the product that the group belongs to. */
  parentGroup: ChoiceGroup;
  salesChannelId: string;
}

/** A group of a product within the product. */
export function RestaurantDropdownProductItem({
  group,
  parentGroup,
  salesChannelId,
}: RestaurantDropdownProductItemProps) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { handleSubDropdownPress, handleSubMultipleSelect } = useGroupSelection();

  switch (group.actionWayInfo?.value) {
    case ActionWayInfoEnum.none:
      return (
        <ChoiceDropdown
          group={group}
          salesChannelId={salesChannelId}
          onPick={(itemId) => handleSubDropdownPress(group.id, itemId, parentGroup)}
        />
      );
    case MULTIPLE_CHOICE:
    case ActionWayInfoEnum.removeOut:
      return (
        <ChoiceList
          group={group}
          parentGroup={parentGroup}
          salesChannelId={salesChannelId}
          onToggleItem={({ id }) => handleSubMultipleSelect(group.id, id, parentGroup)}
          onOpen={() => itemOptionClickEvent(merchant, group.id, group.name, isLoggedIn)}
        />
      );
    default:
      return <UnknownGroup group={group} parentGroup={parentGroup} />;
  }
}
