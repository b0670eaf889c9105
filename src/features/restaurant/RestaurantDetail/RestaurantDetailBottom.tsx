import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CartSummary } from '#/features/basket/data/basketSummary';
import type { Cart, CartItem } from '#/features/basket/data/cart';
import { basketAmounts } from '#/features/basket/rules/basketAmounts';
import { useTranslate } from '#/i18n/translate';
import type { Merchant } from '#/services/channel/merchant';
import { formatAndAddCurrency } from '#/services/format/money';
import { Button } from '#/ui/Button/Button';
import { Icon } from '#/ui/Icon/Icon';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { OldPrice } from '#/ui/Text/OldPrice';
import { Caption, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { goToCartButtonViewEvent } from '../restaurantEvents';
import { BasketLinesSheet } from './BasketLinesSheet';
import { ProgressBarWrapper } from './ProgressBarWrapper';

export interface RestaurantDetailBottomProps {
  basket?: Cart;
  basketSummary?: CartSummary;
  merchant: Merchant;
  isLoggedIn: boolean;
  /** The restaurant on the page; the basket may be another one's. */
  storeId: string;
  onPressBasket: () => void;
  onPressBasketProduct: (item: CartItem) => void;
  onPressBasketProductListButton: (index: number) => void;
}

/** What the basket costs, what is missing to the minimum, and the way there. Signed-in people also see its lines. */
export function RestaurantDetailBottom({
  basket,
  basketSummary,
  merchant,
  isLoggedIn,
  storeId,
  onPressBasket,
  onPressBasketProduct,
  onPressBasketProductListButton,
}: RestaurantDetailBottomProps) {
  const translate = useTranslate();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const [footerY, setFooterY] = useState(0);
  const sheetTop = useSharedValue(0);
  const items = basket?.cart?.items ?? [];
  const { total, discounted, minimum } = basketAmounts(basket, merchant, basketSummary);

  useOnOpen(() => goToCartButtonViewEvent(merchant, isLoggedIn, basket));

  const pressTitle = () => {
    if (!isOpen) onPressBasketProductListButton(1);
    setIsOpen(!isOpen);
  };

  return (
    <>
      {isOpen && (
        <BasketLinesSheet
          items={items}
          animatedPosition={sheetTop}
          onPressBasketProduct={onPressBasketProduct}
          onClose={() => setIsOpen(false)}
        />
      )}
      {minimum && items[0]?.storeId === storeId && (
        <ProgressBarWrapper
          animatedPosition={sheetTop}
          isSheetOpen={isOpen}
          footerY={footerY}
          progress={minimum.reached}
          progressMax={minimum.amount}
          text={translate('basket.progressBar.text', {
            price: formatAndAddCurrency(minimum.amount - minimum.reached),
          })}
        />
      )}
      <View
        onLayout={({ nativeEvent }) => setFooterY(nativeEvent.layout.y)}
        style={[styles.bar, { paddingBottom: bottom + 16 }]}
      >
        <View style={styles.amounts}>
          <Touchable disabled={!isLoggedIn} onPress={pressTitle} style={styles.title}>
            <Caption>{translate('restaurantDetail.basketAmount')}</Caption>
            {isLoggedIn && (
              <Icon source={isOpen ? 'chevron_down' : 'chevron_up'} color="BW-stone" size={16} />
            )}
          </Touchable>
          <View style={styles.prices}>
            <Heading color={discounted === undefined ? 'BW-jet' : 'green-5star'}>
              {formatAndAddCurrency(discounted ?? total, '₺')}
            </Heading>
            {discounted !== undefined && <OldPrice>{formatAndAddCurrency(total, '₺')}</OldPrice>}
          </View>
        </View>
        <Button
          size="large"
          text={translate('restaurantDetail.goToBasket')}
          disabled={minimum !== undefined}
          onPress={() => {
            setIsOpen(false);
            onPressBasket();
          }}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors['BW-lilia'],
    backgroundColor: colors['BW-white'],
  },
  amounts: { flexShrink: 1, gap: 2 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
