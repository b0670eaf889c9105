import { ScrollView, View } from 'react-native';

import { RestaurantInfoCard } from '#/features/discovery/RestaurantInfoCard/RestaurantInfoCard';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import type { Cart, CartItem } from '../data/cart';
import type { RecommendedProduct } from '../data/recommendation';
import { Recommendation } from '../Recommendation/Recommendation';
import { basketAmounts } from '../rules/basketAmounts';
import { BasketBottom } from './BasketBottom';
import { BasketDetail, type LineHandlers } from './BasketDetail';
import { basketStyles as styles } from './styles';

interface Props extends Omit<LineHandlers, 'onPressLine'> {
  merchant: Merchant;
  cart: Cart;
  /** Whose basket it is. */
  channel: string;
  /** Empty where the operator suggests nothing. */
  suggestions: RecommendedProduct[];
  onPressProduct: (product: CartItem | RecommendedProduct) => void;
  onPressRestaurant: () => void;
  onAddMore: () => void;
  onContinue: () => void;
  refetch: () => void;
}

/** A basket that holds something. */
export function BasketView({
  merchant,
  cart,
  channel,
  suggestions,
  onPressProduct,
  onPressRestaurant,
  onAddMore,
  onContinue,
  refetch,
  ...handlers
}: Props) {
  const lines = cart.cart?.items ?? [];
  const store = lines[0]?.storeInfo;
  const isPickup = merchant === MerchantEnum.Pickup;
  const hasSuggestions = suggestions.length > 0;

  // Each press makes the page draw again: what it doesn't change stays as it is.
  const pressProduct = useSameFunction(onPressProduct);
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
          channel={channel}
          onPressLine={pressProduct}
          onAddMore={store?.name ? addMore : undefined}
          {...handlers}
        />
        {hasSuggestions && (
          <Recommendation
            storeId={store?.id ?? ''}
            recommendationProducts={suggestions}
            onNavigateProduct={pressProduct}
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
