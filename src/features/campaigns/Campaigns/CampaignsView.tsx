import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { useShortVeil } from '#/ui/Loading/veil';
import { type PagedQuery, QueryList } from '#/ui/Query/QueryList';
import { Heading } from '#/ui/Text/Text';

import type { Campaign } from '../data/campaign';
import type { CampaignTab } from '../rules/campaignTabs';
import { useNoOffers } from '../useNoOffers';
import { CampaignToChoose } from './CampaignToChoose';
import { ListedCampaign } from './ListedCampaign';
import { TabList } from './TabList';

interface CampaignsViewProps {
  query: PagedQuery<Campaign> & { isFetchedAfterMount: boolean };
  hasNoneToChoose: boolean;
  tabs: CampaignTab[];
  activeTab?: CampaignTab;
  setActiveTab: (code: CampaignTab['code']) => void;
  isCheckout: boolean;
  isSelected: (campaign: Campaign) => boolean;
  onOpen: (campaign: Campaign, index: number) => void;
  onChoose: (campaign: Campaign) => void;
}

export function CampaignsView({
  query,
  hasNoneToChoose,
  tabs,
  activeTab,
  setActiveTab,
  isCheckout,
  isSelected,
  onOpen,
  onChoose,
}: CampaignsViewProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const empty = useNoOffers('campaign', isCheckout);
  useShortVeil(!hasNoneToChoose && !query.isFetchedAfterMount);

  if (hasNoneToChoose) return <EmptyPage {...empty} />;
  return (
    <View style={styles.page}>
      {!isCheckout && merchant !== MerchantEnum.Delivery && (
        <TabList tabs={tabs} activeTab={activeTab} setActiveTab={setActiveTab} />
      )}
      <QueryList
        query={query}
        empty={empty}
        keyExtractor={({ id }, index) => String(id ?? index)}
        ListHeaderComponent={
          isCheckout && query.data?.pages.length ? (
            <Heading style={styles.title}>{translate('campaigns.checkout.title')}</Heading>
          ) : null
        }
        renderItem={({ item, index }) =>
          isCheckout ? (
            <CampaignToChoose
              campaign={item}
              isSelected={isSelected(item)}
              onPress={() => onOpen(item, index)}
              onChoose={() => onChoose(item)}
            />
          ) : (
            <ListedCampaign campaign={item} index={index} onPress={onOpen} />
          )
        }
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { marginBottom: 4 },
  content: { gap: 12 },
});
