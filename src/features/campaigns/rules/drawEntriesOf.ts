import type { Campaign } from '../data/campaign';

/** The entries that the user has earned in the campaign's draw. */
export function drawEntriesOf({ campaignInfo = {} }: Campaign): number {
  const { lotteryEnabled, lotteryCampaign, externalInfos = [] } = campaignInfo;
  if (!lotteryEnabled) return 0;
  const codes = externalInfos.map(({ id }) => id);
  const own = lotteryCampaign?.campaigns?.find(({ campaignId }) => codes.includes(campaignId));
  return own?.count ?? 0;
}
