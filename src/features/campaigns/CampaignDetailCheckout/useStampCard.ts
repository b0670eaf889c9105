import { useCollectGift } from '#/features/campaigns/StampCard/useCollectGift';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { useGetUserGamification } from '../data/gamification';

/** The user's stamp card that a campaign tells about, and how its gift is collected. */
export function useStampCard(campaignId?: string | number) {
  const { salesChannelId } = useSalesChannelId();
  const { data, refetch, isFetching } = useGetUserGamification({ salesChannelId });
  const gifts = data?.yummyGifts ?? [];
  return {
    // A link brings the id as text.
    stampCard: gifts.find(({ campaignOffer }) => campaignOffer?.id === String(campaignId)),
    collectGift: useCollectGift({ gifts, salesChannelId, refetch }),
    isFetching,
  };
}
