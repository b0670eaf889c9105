import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { InfinityScroll } from '#/ui/InfinityScroll/InfinityScroll';
import type { PagedQuery } from '#/ui/Query/QueryList';
import { Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { ListedCampaign } from '../Campaigns/ListedCampaign';
import type { Campaign } from '../data/campaign';
import { useNothingFound } from '../useNothingFound';

interface CampaignSearchViewProps {
  /** Absent while nothing is searched for. */
  query?: PagedQuery<Campaign>;
  searchText: string;
  history: ReactNode;
  onPress: (campaign: Campaign, index: number) => void;
}

export function CampaignSearchView({
  query,
  searchText,
  history,
  onPress,
}: CampaignSearchViewProps) {
  const translate = useTranslate();
  const nothingFound = useNothingFound(searchText);
  const found = query?.data?.pages;
  if (found?.length === 0) return <EmptyPage {...nothingFound} />;

  return (
    <InfinityScroll
      data={found ?? []}
      keyExtractor={({ id }, index) => String(id ?? index)}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          <ListedCampaign campaign={item} index={index} hasQrBadge={false} onPress={onPress} />
        </View>
      )}
      ListHeaderComponent={
        <>
          {history}
          {found && (
            <Label style={styles.title}>
              {`${translate('campaign.forYourSearch')} “${found.length}” ${translate('campaign.find')}`}
            </Label>
          )}
        </>
      }
      ListEmptyComponent={query?.isError ? <FailedPage onRetry={query.refetch} /> : null}
      hasNextPage={query?.hasNextPage}
      onEndReached={query?.fetchNextPage}
      isFetchingNextPage={query?.isFetchingNextPage}
      hasNextPageFailed={query?.isFetchNextPageError}
      onRefresh={query?.refetch}
      isRefetching={query?.isRefetching}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, paddingHorizontal: 0, paddingTop: 0 },
  title: { paddingTop: 16, paddingHorizontal: 16 },
  row: { paddingHorizontal: 16 },
});
