import type { Ref } from 'react';
import { FlatList, type FlatListProps, Platform, StyleSheet, View } from 'react-native';

import { CarouselHeader, type CarouselHeaderProps } from './CarouselHeader';

interface CarouselProps<Item> extends FlatListProps<Item>, CarouselHeaderProps {
  /** Shows the row with the title and the link to all items. */
  visibleHeader?: boolean;
  carouselRef?: Ref<FlatList<Item>>;
}

/** A strip of cards to swipe through. */
export function Carousel<Item>({
  title,
  visibleHeader,
  onAllPress,
  allText,
  carouselRef,
  ...listProps
}: CarouselProps<Item>) {
  return (
    <View>
      {visibleHeader && <CarouselHeader title={title} onAllPress={onAllPress} allText={allText} />}
      <FlatList
        ref={carouselRef}
        horizontal
        testID="corousel"
        accessibilityRole={stripRole}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
        {...listProps}
      />
    </View>
  );
}

// A browser would take it for a slider, whose content no screen reader opens.
const stripRole = Platform.OS === 'web' ? undefined : 'adjustable';

const styles = StyleSheet.create({ content: { gap: 8, paddingHorizontal: 16 } });
