import { isAxiosError } from 'axios';

import { translate } from '#/i18n/translate';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { useUpsertGamificationBenefit, type YummyGift } from '#/features/home/data/gamification';

interface StampCards {
  gifts: YummyGift[];
  salesChannelId?: string;
  refetch: () => unknown;
}

/** Trades a full stamp card for its gift. */
export function useCollectGift({ gifts, salesChannelId, refetch }: StampCards) {
  const { mutateAsync } = useUpsertGamificationBenefit();

  const [collect] = useOneAtATime(async (campaignId: string) => {
    const gift = gifts.find((one) => one.campaignId === campaignId);
    const { earnedGiftText = '' } = gift ?? {};
    try {
      await behindVeil(() => mutateAsync({ campaignId, salesChannelId }));
      Toast.show({ text: translate('yummyGift.success', { earnedGiftText }) });
      refetch();
    } catch (error) {
      Toast.show({ text: translate('yummyGift.commonCollectError') });
      // Only the answer may have got lost: then the card is empty, and another press would fail for ever.
      if (!isAxiosError(error) || !error.response) refetch();
    }
  });
  return collect;
}
