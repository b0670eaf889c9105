import { useAddress } from '#/features/address/useAddress';
import { useBasketSummaryQuery } from '#/features/basket/data/basketSummary';
import { useCampaignCountQuery } from '#/features/campaigns/data/campaign';
import { useIsOpenCampaignScreen } from '#/features/basket/data/selectedOffer';
import { getCampaignChannelFilter } from '#/features/home/rules/getCampaignChannelFilter';
import { useWalletCampaignCountQuery } from '#/features/wallet/data/walletCampaignCount';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

interface TabFigures {
  /** By the tab's label. */
  badges: Record<string, number | undefined>;
  /** Nothing while the basket is empty or not known. */
  basketTotal?: string;
}

/** The numbers in the tab bar. They follow the basket and the campaigns as the app knows them. */
export function useTabFigures(): TabFigures {
  const merchant = useGetMerchant();
  const { salesChannelId } = useSalesChannelId();
  const { data: basket } = useBasketSummaryQuery(
    { channel: salesChannelId },
    salesChannelId !== undefined,
  );
  const wereCampaignsSeen = useIsOpenCampaignScreen(merchant);
  const campaignCount = useCampaignCount();
  const { count: walletCampaignCount } = useWalletCampaignCountQuery();

  return {
    badges: {
      campaigns: wereCampaignsSeen ? undefined : campaignCount,
      basket: basket?.itemCount,
      'wallet.bottomNavigation.campaigns': walletCampaignCount,
    },
    basketTotal: basket?.totalAmount ? `${basket.totalAmount.toFixed(2)} TL` : undefined,
  };
}

function useCampaignCount() {
  const merchant = useGetMerchant();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const { data: count } = useCampaignCountQuery({
    latitude: location?.latitude,
    longitude: location?.longitude,
    salesChannelId,
    merchant,
    campaignChannelFilter: getCampaignChannelFilter(merchant, 'All'),
  });
  return count ?? undefined;
}
