import type { SpendAndWinCampaign } from '#/features/campaigns/data/gamification';

/** Shows in percent that there is a bar, while nothing has been spent. */
export const progressInitialValue = 6;

/** How much of the bar is filled, in percent. */
export const spendingProgress = ({
  spentAmonut,
  targetTotalAmount,
}: SpendAndWinCampaign): number =>
  spentAmonut
    ? Math.min((spentAmonut / (targetTotalAmount || 0)) * 100, 100)
    : progressInitialValue;
