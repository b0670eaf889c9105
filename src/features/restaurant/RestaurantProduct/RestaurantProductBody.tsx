import { useState } from 'react';
import { Animated, Platform } from 'react-native';

import { useGroupSelection, useProductSelected } from './RestaurantDetailProvider';
import { RestaurantProductBodyItem } from './RestaurantProductBodyItem';
import { RestaurantProductHeader } from './RestaurantProductHeader';
import { RestaurantProductTopContent } from './RestaurantProductTopContent';

/** Where the product is sold. */
interface Place {
  storeId?: string;
  salesChannelId: string;
}

export interface RestaurantProductBodyProps extends Place {
  onPressCloseButton: () => void;
  onPressShareButton: () => void;
}

/** The product with its options. */
export function RestaurantProductBody({
  storeId,
  salesChannelId,
  ...buttons
}: RestaurantProductBodyProps) {
  const { parentRef } = useGroupSelection();
  const [offset] = useState(() => new Animated.Value(0));

  return (
    <>
      <RestaurantProductHeader {...buttons} scrollAnimation={offset} />
      <Animated.ScrollView
        ref={parentRef}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
        })}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <RestaurantProductTopContent salesChannelId={salesChannelId} />
        <Groups storeId={storeId} salesChannelId={salesChannelId} />
      </Animated.ScrollView>
    </>
  );
}

/**
 * All are there from the start: what a part costs, and what it asks for, comes with its row. Apart from what scrolls
 * them, which need not draw again with each choice.
 */
function Groups(place: Place) {
  const { product } = useProductSelected();
  return product?.choiceGroups?.map((group) => (
    <RestaurantProductBodyItem key={group.id} group={group} {...place} />
  ));
}
