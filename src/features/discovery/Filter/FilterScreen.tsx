import { useState } from 'react';

import { useGetPaymentMethods } from '#/features/checkout/data/allPaymentMethods';
import { useTranslate } from '#/i18n/translate';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { useGetMerchant } from '#/services/channel/merchant';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import { useGetKitchens } from '../data/commerceArea';
import {
  filterKeys,
  FromScreenEnum,
  readFilter,
  type RestaurantFilter,
  writeFilter,
} from '../data/restaurantFilter';
import { deleteFilterSelectionEvent, filterPageViewEvent } from '../events';
import { choicesOf, isUnfiltered, NO_CHOICES, ofListedKitchens } from '../rules/filterChoices';
import { FilterView } from './FilterView';

/** Chooses how one of the lists is narrowed. The list learns of it when the choice is applied or cleared. */
export function FilterScreen() {
  const { navigation, params } = useScreen<'Filter'>();
  // A list that a link has opened doesn't say whose filter it shows: it is the home screen's.
  const { fromScreen = FromScreenEnum.Home } = params;
  const filterKey = filterKeys[fromScreen];
  const isOfMap = fromScreen === FromScreenEnum.DiscoveryRestaurants;
  const merchant = useGetMerchant();
  const paymentMethods = listOf(useGetPaymentMethods());
  const kitchens = listOf(useGetKitchens({}));
  const { data: settings } = useGetAppSettings();
  const [choices, setChoices] = useState(() => choicesOf(readFilter(filterKey)));

  useOnOpen(() => filterPageViewEvent(merchant, fromScreen));

  const clearFilter = () => {
    setChoices(NO_CHOICES);
    writeFilter(filterKey, {});
    deleteFilterSelectionEvent(merchant, fromScreen);
  };
  useHeader({
    middleRight: <ClearLink isDisabled={isUnfiltered(choices)} onPress={clearFilter} />,
  });

  const handleApplyButton = () => {
    writeFilter(filterKey, isOfMap ? ofListedKitchens(choices, kitchens) : choices);
    if (fromScreen === FromScreenEnum.Home) navigation.navigate('FilterRestaurants', { filterKey });
    else navigation.goBack();
  };

  return (
    <FilterView
      merchant={merchant}
      choices={choices}
      onChoose={(change: Partial<RestaurantFilter>) => setChoices({ ...choices, ...change })}
      paymentMethods={paymentMethods}
      hasCuisines={fromScreen !== FromScreenEnum.KitchenRestaurants}
      cuisineList={kitchens}
      cuisineKey={isOfMap ? 'id' : 'code'}
      minBasketAmount={settings?.generalSettings?.minimumBasketAmount}
      handleApplyButton={handleApplyButton}
    />
  );
}

/** Absent while it is on its way. After a failure the rest of the page does without. */
const listOf = <Entry,>({ data, isLoading }: { data?: Entry[]; isLoading: boolean }) =>
  data ?? (isLoading ? undefined : []);

function ClearLink({ isDisabled, onPress }: { isDisabled: boolean; onPress: () => void }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  return (
    <Touchable disabled={isDisabled} onPress={onPress}>
      <Body color={isDisabled ? 'BW-smoke' : themeColor}>{translate('clear')}</Body>
    </Touchable>
  );
}
