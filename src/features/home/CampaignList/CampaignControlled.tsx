import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { type Campaign, useGetCustomerCampaignQuery } from '#/features/campaigns/data/campaign';
import { promotionClickForCampaign, viewPromotionEvent } from '#/features/campaigns/events';
import { useTranslate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { CampaignBanner } from '#/ui/CampaignBanner/CampaignBanner';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';
import { useReportInFront } from '#/ui/Screen/useReportInFront';

import { featuredPromotionClickEvent, promotionsAllClickEvent } from '../contentEvents';
import { campaignsAround } from '../data/campaignsAround';
import { useRefreshTurn } from '../data/refreshTurn';
import type { WidgetProps } from '../Widget/widgetProps';
import { CampaignBadges } from './CampaignBadges';

/** The campaigns that people can use around their place. */
export function CampaignControlled({ merchant, salesChannelId, location, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const { qrSalesChannelId } = useSalesChannelId();
  const query = useGetCustomerCampaignQuery(
    campaignsAround(merchant, { ...location, salesChannelId }),
    location !== undefined,
  );
  useRefreshTurn(turn, location && query);

  const campaigns = query.data?.pages ?? [];
  useReportInFront(query.data?.pages, () => viewPromotionEvent(campaigns[0], merchant, isLoggedIn));
  if (campaigns.length === 0) return null;

  const open = (campaign: Campaign, index: number) => {
    const page = currentRouteName();
    featuredPromotionClickEvent(campaign, page, merchant, isLoggedIn, index, qrSalesChannelId);
    promotionClickForCampaign(campaign, false, index, merchant, qrSalesChannelId);
    navigation.navigate('CampaignDetailCheckout', {
      campaignId: campaign.id,
      fromPage: merchant,
      title: campaign.campaignInfo?.headerName || translate('campaign.detailHeaderName'),
    });
  };
  const openAll = () => {
    const page = currentRouteName();
    navigation.navigate('CampaignsAndCoupons', { fromPage: merchant });
    promotionsAllClickEvent(page, merchant, isLoggedIn);
  };

  return (
    <Card>
      <Carousel
        visibleHeader
        title={translate('home.campaign.title')}
        onAllPress={openAll}
        data={campaigns}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item, index }) => (
          <View>
            <CampaignBanner
              name={item.campaignInfo?.headerName}
              image={item.campaignInfo?.imageUri}
              onPress={() => open(item, index)}
            />
            <CampaignBadges
              campaign={item}
              merchant={merchant}
              qrSalesChannelId={qrSalesChannelId}
            />
          </View>
        )}
        onEndReached={() => {
          if (query.hasNextPage && !query.isFetching) void query.fetchNextPage();
        }}
      />
    </Card>
  );
}
