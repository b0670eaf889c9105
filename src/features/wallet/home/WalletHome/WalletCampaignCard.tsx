import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { CampaignBanner } from '#/ui/CampaignBanner/CampaignBanner';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';

import { CAMPAIGNS_DATA, type WalletCampaignItem } from '../../data/walletCampaigns';
import { clickFeaturedCampaignEvent } from '../walletHomeEvents';

export function WalletCampaignCard({ onPressAll }: { onPressAll: () => void }) {
  const translate = useTranslate();
  const open = (campaign: WalletCampaignItem, index: number) => {
    clickFeaturedCampaignEvent(campaign.title, index);
    navigationRef.navigate('WalletCampaignDetail', { title: campaign.title, data: campaign });
  };
  return (
    <Card>
      <Carousel
        data={CAMPAIGNS_DATA}
        visibleHeader
        title={translate('wallet.campaigns.title')}
        onAllPress={onPressAll}
        snapToAlignment="center"
        decelerationRate="fast"
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <CampaignBanner name={item.title} image={item.image} onPress={() => open(item, index)} />
        )}
      />
    </Card>
  );
}
