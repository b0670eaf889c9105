import {
  codeOfCampaign,
  isSelectedCode,
  removeSelectedOffer,
  selectCampaign,
  useSelectCampaignCode,
} from '#/features/basket/data/selectedOffer';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import type { PagedQuery } from '#/ui/Query/QueryList';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useScreen } from '#/ui/Screen/useScreen';

import { CampaignAndCouponsFromPageEnums, type Campaign } from '../data/campaign';
import {
  campaignApplyEvent,
  campaignRemoveEvent,
  checkoutCampaignsPageViewEvent,
  checkoutPromotionItemClickEvent,
  promotionClickForCampaign,
  removePromotionEvent,
  selectPromotionEvent,
} from '../events';
import type { CampaignTab } from '../rules/campaignTabs';
import { CampaignsView } from './CampaignsView';

interface CampaignsScreenProps {
  query: PagedQuery<Campaign> & { isFetchedAfterMount: boolean };
  /** The checkout has none that fits its basket. */
  hasNoneToChoose: boolean;
  tabs: CampaignTab[];
  activeTab?: CampaignTab;
  setActiveTab: (code: CampaignTab['code']) => void;
}

const CHECKOUT_PAGE = 'Checkout Campaigns Page';

/** The campaigns of a channel; from the checkout, those that fit the basket, to use one of them. */
export function CampaignsScreen(props: CampaignsScreenProps) {
  const { navigation, params } = useScreen<'CampaignsAndCoupons'>();
  const { fromPage, campaignIds = [] } = params;
  const isCheckout = fromPage === CampaignAndCouponsFromPageEnums.Checkout;
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { qrSalesChannelId } = useSalesChannelId();
  const selectedCode = useSelectCampaignCode();

  useOnFocus(() => {
    if (!isCheckout) return;
    checkoutCampaignsPageViewEvent(campaignIds.length > 0, campaignIds.length, merchant);
  });

  const open = (campaign: Campaign, index: number) => {
    const { id, campaignInfo } = campaign;
    const name = campaignInfo?.headerName;
    selectPromotionEvent(props.query.data?.pages[0], merchant, isLoggedIn);
    if (isCheckout) {
      checkoutPromotionItemClickEvent({ type: 'Campaign', name, id }, merchant, CHECKOUT_PAGE);
    } else promotionClickForCampaign(campaign, false, index, merchant, qrSalesChannelId);
    navigation.navigate('CampaignDetailCheckout', { fromPage, title: name, campaignId: id });
  };

  const choose = (campaign: Campaign) => {
    const name = campaign.campaignInfo?.headerName;
    if (isSelected(campaign)) {
      removeSelectedOffer();
      removePromotionEvent('Campaign', merchant, CHECKOUT_PAGE);
      campaignRemoveEvent(merchant, isLoggedIn, 'kampanyalar', name);
    } else {
      selectCampaign(campaign);
      campaignApplyEvent(merchant, isLoggedIn, 'kampanyalar', name);
    }
    navigation.goBack();
  };
  const isSelected = (campaign: Campaign) => isSelectedCode(selectedCode, codeOfCampaign(campaign));

  return (
    <CampaignsView
      {...props}
      isCheckout={isCheckout}
      isSelected={isSelected}
      onOpen={open}
      onChoose={choose}
    />
  );
}
