import { type Ref, useState } from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { pressNothingAfterDrag } from '#/ui/Touchable/browserPresses';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { ProductCardProps } from './productCardProps';
import { ProductCardCarousel } from './ProductCardCarousel';
import { ProductCardHorizontal } from './ProductCardHorizontal';
import { commonStyles } from './styles';

export const ProductCardTypeEnum = { horizontal: 'horizontal', carousel: 'carousel' } as const;

interface Props extends ProductCardProps {
  /** A line across the page, or a tile of a strip. */
  type?: keyof typeof ProductCardTypeEnum;
  /** A swipe to the left shows how to delete it. */
  isSwipeable?: boolean;
  onDelete?: () => void;
  ref?: Ref<SwipeableMethods>;
}

/** A product with its price: in a basket, in an order, or as a suggestion. */
export function ProductCard({ type, isSwipeable, onDelete, ref, ...product }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const Layout =
    type === ProductCardTypeEnum.horizontal ? ProductCardHorizontal : ProductCardCarousel;
  if (!isSwipeable) return <Layout {...product} />;
  return (
    <Swipeable
      ref={ref}
      overshootRight={false}
      onSwipeableOpenStartDrag={pressNothingAfterDrag}
      onSwipeableCloseStartDrag={pressNothingAfterDrag}
      onSwipeableWillOpen={() => setIsOpen(true)}
      onSwipeableWillClose={() => setIsOpen(false)}
      renderRightActions={() => <DeletePanel isOpen={isOpen} onPress={onDelete} />}
    >
      <Layout {...product} />
    </Swipeable>
  );
}

/** Until it is swiped into sight, it is there for nobody. */
function DeletePanel({ isOpen, onPress }: { isOpen: boolean; onPress?: () => void }) {
  const translate = useTranslate();
  return (
    <View aria-hidden={!isOpen} style={commonStyles.deletePanel}>
      <Touchable
        focusable={isOpen}
        activeOpacity={0.8}
        onPress={onPress}
        style={commonStyles.deleteButton}
      >
        <Icon source="bin" color="brand-red" size={20} />
        <CustomText typography="Caption1" weight="medium" color="brand-red">
          {translate('common.delete')}
        </CustomText>
      </Touchable>
    </View>
  );
}
