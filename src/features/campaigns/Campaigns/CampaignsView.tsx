import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { useShortVeil } from '#/ui/Loading/veil';
import { QueryList } from '#/ui/Query/QueryList';
import { Heading } from '#/ui/Text/Text';

import type { Campaign } from '../data/campaign';
import { useNoOffers } from '../useNoOffers';
import type { CampaignsScreenProps } from './CampaignsScreen';
import { CampaignToChoose } from './CampaignToChoose';
import { ListedCampaign } from './ListedCampaign';
import { TabList } from './TabList';

interface CampaignsViewProps extends CampaignsScreenProps {
  isCheckout: boolean;
  onOpen: (campaign: Campaign, index: number) => void;
}

export function CampaignsView({
  query,
  hasNoneToChoose,
  isCheckout,
  onOpen,
  ...tabs
}: CampaignsViewProps) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const empty = useNoOffers('campaign', isCheckout);
  useShortVeil(!hasNoneToChoose && !query.isFetchedAfterMount);

  if (hasNoneToChoose) return <EmptyPage {...empty} />;
  return (
    <View style={styles.page}>
      {!isCheckout && merchant !== MerchantEnum.Delivery && <TabList {...tabs} />}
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
            <CampaignToChoose campaign={item} onPress={() => onOpen(item, index)} />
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
