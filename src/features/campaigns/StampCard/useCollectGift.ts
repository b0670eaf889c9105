import { isAxiosError } from 'axios';

import { translate } from '#/i18n/translate';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import {
  useUpsertGamificationBenefit,
  type UserGamification,
  type YummyGift,
} from '#/features/home/data/gamification';

interface StampCards {
  gifts: YummyGift[];
  salesChannelId?: string;
  refetch: () => Promise<{ data?: UserGamification }>;
}

/** Trades a full stamp card for its gift. */
export function useCollectGift({ gifts, salesChannelId, refetch }: StampCards) {
  const { mutateAsync } = useUpsertGamificationBenefit();

  const [collect] = useOneAtATime(async (campaignId: string) => {
    const { earnedGiftText = '' } = cardOf(campaignId, gifts) ?? {};
    const isCollected = await behindVeil(async () => {
      try {
        await mutateAsync({ campaignId, salesChannelId });
        void refetch();
        return true;
      } catch (error) {
        if (isAxiosError(error) && error.response) return false;
        // Only the answer may have got lost: then the card is empty.
        const { data } = await refetch();
        const card = cardOf(campaignId, data?.yummyGifts);
        return card !== undefined && card.earnedPickCount !== card.pickCount;
      }
    });
    Toast.show({
      text: isCollected
        ? translate('yummyGift.success', { earnedGiftText })
        : translate('yummyGift.commonCollectError'),
    });
  });
  return collect;
}

const cardOf = (campaignId: string, cards: YummyGift[] = []) =>
  cards.find((card) => card.campaignId === campaignId);
