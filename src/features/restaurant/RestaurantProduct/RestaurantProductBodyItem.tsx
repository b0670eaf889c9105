import { memo } from 'react';

import { useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import { ActionWayInfoEnum, type ChoiceGroup, MULTIPLE_CHOICE } from '../data/product';
import { itemOptionChangedEvent } from '../productPageEvents';
import { isBelowMinimum } from '../rules/itemOptions';
import { ChoiceList } from './ChoiceList';
import { GroupCard } from './GroupCard';
import { useGroupSelection } from './RestaurantDetailProvider';
import { RestaurantDropdownProduct } from './RestaurantDropdownProduct';
import { UnknownGroup } from './UnknownGroup';

interface RestaurantProductBodyItemProps {
  group: ChoiceGroup;
  storeId?: string;
  salesChannelId: string;
}

/** One group of options. Kinds that the app doesn't know are left as they are, as far as the product allows it. */
export const RestaurantProductBodyItem = memo(function RestaurantProductBodyItem({
  group,
  storeId,
  salesChannelId,
}: RestaurantProductBodyItemProps) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { handleMultipleSelect } = useGroupSelection();

  switch (group.actionWayInfo?.value) {
    case ActionWayInfoEnum.none:
      return (
        <GroupCard>
          <RestaurantDropdownProduct
            group={group}
            storeId={storeId}
            salesChannelId={salesChannelId}
          />
        </GroupCard>
      );
    case MULTIPLE_CHOICE:
    case ActionWayInfoEnum.removeOut:
      return (
        <GroupCard>
          <ChoiceList
            group={group}
            salesChannelId={salesChannelId}
            onToggleItem={(item) => {
              itemOptionChangedEvent(merchant, item, isLoggedIn);
              handleMultipleSelect(group.id, item.id);
            }}
          />
        </GroupCard>
      );
    default:
      return isBelowMinimum(group) ? (
        <GroupCard>
          <UnknownGroup group={group} />
        </GroupCard>
      ) : null;
  }
});
