import { ScrollView, View } from 'react-native';

import { RestaurantInfoCard } from '#/features/discovery/RestaurantInfoCard/RestaurantInfoCard';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import type { Cart, CartItem } from '../data/cart';
import type { RecommendedProduct } from '../data/recommendation';
import { Recommendation } from '../Recommendation/Recommendation';
import { basketAmounts } from '../rules/basketAmounts';
import { BasketBottom } from './BasketBottom';
import { BasketDetail, type LineAction } from './BasketDetail';
import { basketStyles as styles } from './styles';

interface Props {
  merchant: Merchant;
  cart: Cart;
  /** Whose basket it is. */
  salesChannelId: string;
  /** Empty where the operator suggests nothing. */
  suggestions: RecommendedProduct[];
  onLine: (action: LineAction, line: CartItem) => void;
  onPressSuggestion: (product: RecommendedProduct) => void;
  onPressRestaurant: () => void;
  onAddMore: () => void;
  onContinue: () => void;
  refetch: () => void;
}

/** A basket that holds something. */
export function BasketView({
  merchant,
  cart,
  salesChannelId,
  suggestions,
  onLine,
  onPressSuggestion,
  onPressRestaurant,
  onAddMore,
  onContinue,
  refetch,
}: Props) {
  const lines = cart.cart?.items ?? [];
  const store = lines[0]?.storeInfo;
  const isPickup = merchant === MerchantEnum.Pickup;
  const hasSuggestions = suggestions.length > 0;

  // Each press makes the page draw again: what it doesn't change stays as it is.
  const pressSuggestion = useSameFunction(onPressSuggestion);
  const pressRestaurant = useSameFunction(onPressRestaurant);
  const addMore = useSameFunction(onAddMore);
  const goOn = useSameFunction(onContinue);
  const fetchAgain = useSameFunction(refetch);
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page}>
        {store?.name ? (
          <View style={styles.store}>
            <RestaurantInfoCard
              imageUrl={store.companyInfo?.logo || store.companyInfo?.image}
              name={store.name}
              description={isPickup ? store.contactInfo?.address : undefined}
              distance={store.distanceInMeters}
              onPress={pressRestaurant}
            />
          </View>
        ) : null}
        <BasketDetail
          lines={lines}
          salesChannelId={salesChannelId}
          onLine={onLine}
          onAddMore={store?.name ? addMore : undefined}
        />
        {hasSuggestions && (
          <Recommendation
            storeId={store?.id ?? ''}
            recommendationProducts={suggestions}
            onNavigateProduct={pressSuggestion}
            basketRefetchWithEL={fetchAgain}
          />
        )}
        {!isPickup && !hasSuggestions && <View style={styles.belowMinimum} />}
      </ScrollView>
      <BasketBottom
        amounts={basketAmounts(cart, merchant)}
        campaign={cart.cart?.campaign}
        onContinue={goOn}
      />
    </View>
  );
}
