import type { Ref } from 'react';
import { FlatList, type FlatListProps, Platform, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { CustomText } from '../Text/Text';
import { useTheme } from '../theme/ThemeProvider';

export interface CarouselProps<Item> extends FlatListProps<Item> {
  title?: string;
  /** Shows the row with the title and the link to all items. */
  visibleHeader?: boolean;
  onAllPress?: () => void;
  allText?: string;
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

type CarouselHeaderProps = Pick<CarouselProps<unknown>, 'title' | 'onAllPress' | 'allText'>;

function CarouselHeader({ title, onAllPress, allText }: CarouselHeaderProps) {
  const { themeColor } = useTheme();
  const translate = useTranslate();
  return (
    <View style={styles.header}>
      <CustomText typography="Headline2" weight="bold" color="BW-jet" style={styles.title}>
        {title}
      </CustomText>
      {onAllPress && (
        <CustomText
          typography="Subtitle1"
          color={themeColor}
          onPress={onAllPress}
          accessibilityLabel={translate('common.all')}
          accessibilityRole="button"
        >
          {allText ?? translate('common.all')}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    marginBottom: 16,
  },
  title: { flexShrink: 1 },
  content: { paddingHorizontal: 16 },
});
