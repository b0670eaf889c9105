import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import type { PagedQuery } from '#/ui/Query/QueryList';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useScreen } from '#/ui/Screen/useScreen';

import { CampaignAndCouponsFromPageEnums, type Campaign } from '../data/campaign';
import {
  checkoutCampaignsPageViewEvent,
  checkoutPromotionItemClickEvent,
  promotionClickForCampaign,
  selectPromotionEvent,
} from '../events';
import type { CampaignTab } from '../rules/campaignTabs';
import { CampaignsView } from './CampaignsView';

export interface CampaignsScreenProps {
  query: PagedQuery<Campaign> & { isFetchedAfterMount: boolean };
  /** The checkout has none that fits its basket. */
  hasNoneToChoose: boolean;
  tabs: CampaignTab[];
  activeTab?: CampaignTab;
  setActiveTab: (code: CampaignTab['code']) => void;
}

/** The campaigns of a channel; from the checkout, those that fit the basket, to use one of them. */
export function CampaignsScreen(props: CampaignsScreenProps) {
  const { navigation, params } = useScreen<'CampaignsAndCoupons'>();
  const { fromPage, campaignIds = [] } = params;
  const isCheckout = fromPage === CampaignAndCouponsFromPageEnums.Checkout;
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { qrSalesChannelId } = useSalesChannelId();

  useOnFocus(() => {
    if (!isCheckout) return;
    checkoutCampaignsPageViewEvent(campaignIds.length > 0, campaignIds.length, merchant);
  });

  const open = (campaign: Campaign, index: number) => {
    const { id, campaignInfo } = campaign;
    const name = campaignInfo?.headerName;
    selectPromotionEvent(props.query.data?.pages[0], merchant, isLoggedIn);
    if (isCheckout) {
      const page = 'Checkout Campaigns Page';
      checkoutPromotionItemClickEvent({ type: 'Campaign', name, id }, merchant, page);
    } else promotionClickForCampaign(campaign, false, index, merchant, qrSalesChannelId);
    navigation.navigate('CampaignDetailCheckout', { fromPage, title: name, campaignId: id });
  };

  return <CampaignsView {...props} isCheckout={isCheckout} onOpen={open} />;
}
