import { ActionWayInfoEnum, type ChoiceGroup, MULTIPLE_CHOICE } from '../data/product';
import { ChoiceDropdown } from './ChoiceDropdown';
import { ChoiceList } from './ChoiceList';
import { UnknownGroup } from './UnknownGroup';

interface RestaurantDropdownProductItemProps {
  group: ChoiceGroup;
  /** Its selected item stands for the product that the group belongs to. */
  parentGroup: ChoiceGroup;
  salesChannelId: string;
}

/** A group of a product within the product. */
export function RestaurantDropdownProductItem(nested: RestaurantDropdownProductItemProps) {
  switch (nested.group.actionWayInfo?.value) {
    case ActionWayInfoEnum.none:
      return <ChoiceDropdown {...nested} />;
    case MULTIPLE_CHOICE:
    case ActionWayInfoEnum.removeOut:
      return <ChoiceList {...nested} />;
    default:
      return <UnknownGroup {...nested} />;
  }
}
