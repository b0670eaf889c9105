import { translate } from '#/i18n/translate';
import { settle } from '#/services/http/answer';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import {
  useUpsertGamificationBenefit,
  type UserGamification,
  type YummyGift,
} from '../data/gamification';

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
    const trade = async () => {
      const { data } = await mutateAsync({ campaignId, salesChannelId });
      if (data === null) return undefined;
      void refetch();
      return true;
    };
    const isEmptied = async () => {
      const card = cardOf(campaignId, (await refetch()).data?.yummyGifts);
      return card !== undefined && card.earnedPickCount !== card.pickCount;
    };
    const isCollected = await behindVeil(() => settle(trade, isEmptied)).catch(() => false);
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
