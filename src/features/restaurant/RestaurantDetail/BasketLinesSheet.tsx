/*
 * Shows the basket's lines in a bottom sheet that opens at once over a backdrop. Dragging it down,
 * pressing the backdrop and the back key all end in `onClose`; the parent decides what becomes of
 * the sheet after that. Its height is worked out from the number of lines and the fixed
 * `LINE_HEIGHT`, not measured.
 */
import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CartItem } from '#/features/basket/data/cart';
import { groupProductOptions } from '#/features/basket/rules/groupProductOptions';
import { useTranslate } from '#/i18n/translate';
import { onBackKey } from '#/platform/backKey';
import { colors } from '#/ui/theme/colors';

import { BasketProduct, LINE_HEIGHT } from './BasketProduct';

/** How many lines show without scrolling. */
const MOST_LINES = 4;
/**
 * Added to the safe area as the sheet's bottom inset, which keeps it clear of the bar.
 */
const BAR_HEIGHT = 70;

interface BasketLinesSheetProps {
  items: CartItem[];
  /**
   * Belongs to the caller; the sheet writes its current position into it.
   */
  animatedPosition: SharedValue<number>;
  onPressBasketProduct: (item: CartItem) => void;
  onClose: () => void;
}

/** The basket's lines, above the bar. */
export function BasketLinesSheet({
  items,
  animatedPosition,
  onPressBasketProduct,
  onClose,
}: BasketLinesSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // An empty basket counts as one line, so the sheet keeps a usable height.
  const count = Math.max(items.length, 1);

  // An effect event sees the latest `onClose`, though the effect below subscribes just once. True
  // tells that the key press has been dealt with.
  const closeByKey = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => onBackKey(() => closeByKey()), []);

  // With six items and a bottom inset of 34, the snap points are 34 and 4 × 80 + 34 + 24 = 378.
  // The sheet starts at the second, and the remaining lines scroll.
  return (
    <BottomSheet
      index={1}
      snapPoints={[Math.max(25, bottom), Math.min(count, MOST_LINES) * LINE_HEIGHT + bottom + 24]}
      bottomInset={bottom + BAR_HEIGHT}
      enableDynamicSizing={false}
      animatedPosition={animatedPosition}
      backdropComponent={Backdrop}
      handleIndicatorStyle={styles.handle}
      onChange={(index) => {
        // Index 0 is the low snap point and -1 is fully closed; both count as closing.
        if (index <= 0) onClose();
      }}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
    >
      <BottomSheetScrollView bounces={false} style={{ maxHeight: count * LINE_HEIGHT }}>
        {items.map((item) => (
          <BasketProduct
            key={item.itemId}
            title={item.productName ?? ''}
            description={groupProductOptions(item.itemOptions).replaceAll('\n', ', ')}
            price={item.amount}
            discountPrice={item.discountedAmount}
            onPress={() => onPressBasketProduct(item)}
          />
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

/**
 * Fades in towards the open snap point and is gone at the low one. A press closes the sheet, which
 * reaches `onClose` through `onChange`.
 */
function Backdrop(properties: BottomSheetBackdropProps) {
  const translate = useTranslate();
  return (
    <BottomSheetBackdrop
      {...properties}
      appearsOnIndex={1}
      disappearsOnIndex={0}
      pressBehavior="close"
      accessibilityLabel={translate('common.close')}
      accessibilityHint=" "
    />
  );
}

const styles = StyleSheet.create({
  handle: { width: 45, backgroundColor: colors['BS-grey'] },
});
