import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '#/ui/theme/colors';

import { ActionWayInfoEnum, type ChoiceGroup, MULTIPLE_CHOICE } from '../data/product';
import { isBelowMinimum } from '../rules/itemOptions';
import { ChoiceList } from './ChoiceList';
import { RestaurantDropdownProduct } from './RestaurantDropdownProduct';
import { UnknownGroup } from './UnknownGroup';

interface RestaurantProductBodyItemProps {
  group: ChoiceGroup;
  storeId?: string;
  salesChannelId: string;
}

/** One group of options, on a card with the groups that belong to it. */
export const RestaurantProductBodyItem = memo(function RestaurantProductBodyItem(
  item: RestaurantProductBodyItemProps,
) {
  const choices = choicesOf(item);
  return choices && <View style={styles.card}>{choices}</View>;
});

/** Kinds that the app doesn't know are left as they are, as far as the product allows it. */
function choicesOf(item: RestaurantProductBodyItemProps) {
  switch (item.group.actionWayInfo?.value) {
    case ActionWayInfoEnum.none:
      return <RestaurantDropdownProduct {...item} />;
    case MULTIPLE_CHOICE:
    case ActionWayInfoEnum.removeOut:
      return <ChoiceList {...item} />;
    default:
      return isBelowMinimum(item.group) && <UnknownGroup group={item.group} />;
  }
}

const styles = StyleSheet.create({
  card: {
    gap: 24,
    marginTop: 8,
    paddingHorizontal: 16,
    paddingVertical: 16,
    backgroundColor: colors['BW-white'],
  },
});
