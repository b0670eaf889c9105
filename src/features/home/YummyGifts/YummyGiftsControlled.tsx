import { useNavigation } from '@react-navigation/native';

import { useGetUserGamification } from '#/features/campaigns/data/gamification';
import { RewardCard } from '#/features/campaigns/StampCard/RewardCard';
import { useCollectGift } from '#/features/campaigns/StampCard/useCollectGift';
import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';

import { useRefreshTurn } from '../data/refreshTurn';
import type { WidgetProps } from '../Widget/widgetProps';

/** The user's stamp cards. */
export function YummyGiftsControlled({ salesChannelId, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { width } = useWindowSize();
  const query = useGetUserGamification({ salesChannelId });
  useRefreshTurn(turn, salesChannelId ? query : undefined);

  const gifts = query.data?.yummyGifts ?? [];
  const collect = useCollectGift({ gifts, salesChannelId, refetch: query.refetch });
  const [first] = gifts;
  if (!first) return null;

  const isAlone = gifts.length === 1;
  const open = (campaignId?: string) => {
    if (campaignId) navigation.navigate('CampaignDetailCheckout', { campaignId });
  };

  return (
    <Card>
      <Carousel
        visibleHeader
        title={first.title}
        allText={translate('common.detail')}
        onAllPress={isAlone ? () => open(first.campaignOffer?.id) : undefined}
        data={gifts}
        scrollEnabled={!isAlone}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <RewardCard
            yummyGift={item}
            onPress={open}
            onPressCollect={collect}
            style={{ width: width - 32 }}
          />
        )}
      />
    </Card>
  );
}
