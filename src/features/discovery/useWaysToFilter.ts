/*
 * Builds the two entrances from a restaurant list to its filter screen: an action for the header
 * and the contents of an empty page. Both go through one function that reports the press and then
 * navigates, and differ only in the event they send. The list gets plain props back and decides
 * itself where to show them.
 */
import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';
import type { HeaderAction } from '#/ui/Header/headerParams';

import type { FromScreen, RestaurantFilter } from './data/restaurantFilter';
import { filterAgainButtonClickEvent, filterIconClickEvent } from './events';
import { calculateTotalCount } from './rules/restaurantTexts';

interface FilteredList {
  /**
   * Handed to the filter screen as its route parameter.
   */
  fromScreen: FromScreen;
  /** In reports. */
  page: string;
  /**
   * Used only for the number on the icon; the filter screen isn't given it. Without a filter the
   * number is 0.
   */
  filter?: RestaurantFilter;
}

/** How people get from a list to its filter. */
export function useWaysToFilter({ fromScreen, page, filter }: FilteredList) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const merchant = useGetMerchant();

  // The event function is a parameter, so that icon and button share the route and its parameters.
  // Its type is taken from the icon's event, which any other event passed here has to fit.
  const open = (report: typeof filterIconClickEvent) => {
    report(merchant, page);
    navigation.navigate('Filter', { fromScreen });
  };

  const icon: HeaderAction = {
    source: 'filter',
    totalCount: calculateTotalCount(filter),
    onPress: () => open(filterIconClickEvent),
  };
  /** What the list says when its filter has left nothing. */
  const empty: EmptyPageProps = {
    icon: { source: 'search2', size: 48 },
    merchant,
    title: translate('discoveryRestaurant.notFoundRestaurant'),
    description: translate('discoveryRestaurant.notFoundRestaurantSubtitle'),
    button: {
      text: translate('discoveryRestaurant.button'),
      size: 'large',
      variant: 'outlined',
      color: merchant === MerchantEnum.Pickup ? 'secondary' : 'primary',
      onPress: () => open(filterAgainButtonClickEvent),
    },
  };
  return { icon, empty };
}
