import { useState } from 'react';
import { Animated, Platform } from 'react-native';

import type { ChoiceGroup } from '../data/product';
import { useProductSelected } from './RestaurantDetailProvider';
import { RestaurantProductBodyItem } from './RestaurantProductBodyItem';
import { RestaurantProductHeader } from './RestaurantProductHeader';
import { RestaurantProductTopContent } from './RestaurantProductTopContent';

interface RestaurantProductBodyProps {
  storeId?: string;
  salesChannelId: string;
  onPressCloseButton: () => void;
  onPressShareButton: () => void;
}

/** The product with its options. */
export function RestaurantProductBody({
  storeId,
  salesChannelId,
  onPressCloseButton,
  onPressShareButton,
}: RestaurantProductBodyProps) {
  const { product, parentRef } = useProductSelected() ?? {};
  const [offset] = useState(() => new Animated.Value(0));
  const groups = product?.choiceGroups ?? [];

  return (
    <>
      <RestaurantProductHeader
        scrollAnimation={offset}
        onPressCloseButton={onPressCloseButton}
        onPressShareButton={onPressShareButton}
      />
      <Animated.FlatList
        ref={parentRef}
        data={groups}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <RestaurantProductBodyItem
            group={item}
            storeId={storeId}
            salesChannelId={salesChannelId}
          />
        )}
        ListHeaderComponent={<RestaurantProductTopContent salesChannelId={salesChannelId} />}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
        })}
        scrollEventThrottle={16}
        // All groups are there from the start: what a part costs, and what it asks for, comes with its row.
        initialNumToRender={groups.length}
        removeClippedSubviews={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
    </>
  );
}

const keyOf = ({ id }: ChoiceGroup) => id;
