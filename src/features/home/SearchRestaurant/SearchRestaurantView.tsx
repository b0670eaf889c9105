import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Store } from '#/features/discovery/data/store';
import { restaurantRows } from '#/features/discovery/RestaurantCard/RestaurantListItem';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { InfinityScroll } from '#/ui/InfinityScroll/InfinityScroll';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { SearchSuggestions } from './SearchSuggestions';

interface SearchRestaurantViewProps {
  searchText: string;
  /** Absent while nothing is searched for. */
  query?: { data?: Store[]; isFetching: boolean; isError: boolean; refetch: () => unknown };
  history: ReactNode;
  onPress: (store: Store) => void;
}

export function SearchRestaurantView({
  searchText,
  query,
  history,
  onPress,
}: SearchRestaurantViewProps) {
  const merchant = useGetMerchant();
  // A failure stays while it is asked for again.
  const isAnswered = query !== undefined && (query.isError || !query.isFetching);
  const found = isAnswered ? query.data : undefined;

  return (
    <InfinityScroll
      data={found}
      {...restaurantRows({ merchant, onPressRestaurantCard: onPress })}
      ListHeaderComponent={
        <>
          {history}
          {!!found?.length && <Heading style={styles.title}>{`"${searchText}"`}</Heading>}
        </>
      }
      ListEmptyComponent={
        <View style={styles.rest}>
          {!isAnswered && <SearchSuggestions />}
          {found && <NothingFound />}
          {isAnswered && !found && <FailedPage onRetry={query.refetch} />}
        </View>
      }
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={[styles.content, !!found?.length && styles.aboveEnd]}
    />
  );
}

function NothingFound() {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  return (
    <EmptyPage
      merchant={merchant}
      icon={{ source: 'ufo', size: 48 }}
      title={translate('searchRestaurant.noResult')}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { padding: 0 },
  aboveEnd: { paddingBottom: 16 },
  title: { paddingTop: 16, paddingHorizontal: 16 },
  rest: { flex: 1, paddingTop: 8 },
});
