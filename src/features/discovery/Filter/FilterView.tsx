import { ScrollView, StyleSheet, View } from 'react-native';

import type { StorePaymentMethod } from '#/features/checkout/data/paymentMethod';
import { useTranslate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { colors } from '#/ui/theme/colors';

import type { CommerceArea } from '../data/commerceArea';
import type { RestaurantFilter } from '../data/restaurantFilter';
import { arrangementForDelivery, arrangementForPickUp, review } from '../rules/filterOptions';
import { CheckList } from './CheckList';
import { FilterSection } from './FilterSection';
import { ReviewAndArrangementFilter } from './ReviewAndArrangementFilter';
import { Slider } from './Slider';

interface FilterViewProps {
  merchant: Merchant;
  choices: RestaurantFilter;
  onChoose: (change: RestaurantFilter) => void;
  /** Both lists are absent until they have arrived. */
  paymentMethods?: StorePaymentMethod[];
  cuisineList?: CommerceArea[];
  /** False where the kitchen is not to be chosen. */
  hasCuisines: boolean;
  /** By what a chosen kitchen is named. */
  cuisineKey: 'id' | 'code';
  minBasketAmount?: number;
  handleApplyButton: () => void;
}

/** No restaurant asks for more. */
const HIGHEST_MINIMUM = 700;

export function FilterView({
  merchant,
  choices,
  onChoose,
  paymentMethods,
  cuisineList,
  hasCuisines,
  cuisineKey,
  minBasketAmount = 0,
  handleApplyButton,
}: FilterViewProps) {
  const translate = useTranslate();

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <ReviewAndArrangementFilter
          title={translate('filter.arrangment.title')}
          data={merchant === MerchantEnum.Delivery ? arrangementForDelivery : arrangementForPickUp}
          selectedValue={choices.sortBy ?? USUAL_ORDER}
          setSelectedValue={(value) => onChoose({ sortBy: value === USUAL_ORDER ? null : value })}
        />
        <View style={styles.divider} />
        <CheckList
          title={translate('filter.paymentMethod.title')}
          data={paymentMethods?.map(({ id, name }) => ({ key: id, name }))}
          selectedItems={choices.paymentMethods}
          setSelectedItems={(ids) => onChoose({ paymentMethods: ids })}
        />
        <View style={styles.divider} />
        {hasCuisines && (
          <>
            <CheckList
              title={translate('filter.restaurantType.title')}
              data={cuisineList?.map((kitchen) => ({
                key: kitchen[cuisineKey],
                name: kitchen.name,
              }))}
              selectedItems={choices.commerceAreaId}
              setSelectedItems={(kitchens) => onChoose({ commerceAreaId: kitchens })}
            />
            <View style={styles.divider} />
          </>
        )}
        {merchant !== MerchantEnum.Pickup && (
          <>
            <FilterSection title={translate('filter.minCartAmount')}>
              <Slider
                min={Math.floor(minBasketAmount)}
                max={HIGHEST_MINIMUM}
                cartAmount={choices.minBasketAmount}
                setCartAmount={(amount) => onChoose({ minBasketAmount: amount })}
                accessibilityLabel={translate('filter.minCartAmount')}
              />
            </FilterSection>
            <View style={styles.divider} />
          </>
        )}
        <ReviewAndArrangementFilter
          title={translate('filter.review.title')}
          data={review}
          selectedValue={choices.minAveragePoint ?? ANY_RATING}
          setSelectedValue={(value) =>
            onChoose({ minAveragePoint: value === ANY_RATING ? null : value })
          }
        />
      </ScrollView>
      <MainButton text={translate('filter.button')} onPress={handleApplyButton} />
    </View>
  );
}

/** The options that filter nothing. */
const USUAL_ORDER = -1;
const ANY_RATING = 5;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, gap: 16 },
  divider: { height: 1, backgroundColor: colors['BW-lilia'] },
});
