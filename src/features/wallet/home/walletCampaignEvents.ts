/*
 * Builds the analytics events of the campaign list and of a campaign's detail page, and sends them
 * through fullstoryEvent. The functions keep no state and return nothing; they only map their
 * arguments to the event's field names.
 */
import { fullstoryEvent } from '#/analytics/fullstory';

/** Where a campaign's card was pressed. */
export const CampaignSectionClickType = { DETAIL: 'Detay', IMAGE: 'Görsel' } as const;
/**
 * Derived from the object above, so the type is 'Detay' | 'Görsel' and follows when an entry is
 * added.
 */
export type CampaignSectionClickType =
  (typeof CampaignSectionClickType)[keyof typeof CampaignSectionClickType];

const DETAIL_PAGE = 'WalletCampaignDetail';
const PROMOTION_TYPE = 'Kampanya';

export const walletCampaignsPageViewEvent = (hasCampaigns: boolean): void =>
  fullstoryEvent('w_campaigns_page_view', {
    page: 'WalletCampaigns',
    user_has_campaigns: hasCampaigns,
  });

export const walletPromotionClickEvent = (
  name: string,
  clickedButton: CampaignSectionClickType,
  index: number,
): void =>
  fullstoryEvent('w_promotion_click', {
    page: 'WalletCampaigns',
    promotion_type: PROMOTION_TYPE,
    promotion_name: name,
    clicked_button: clickedButton,
    promotion_index: index,
  });

/**
 * The name may be undefined, so a page can report its view before it knows the campaign.
 */
export const walletCampaignDetailPageViewEvent = (name?: string): void =>
  fullstoryEvent('w_campaign_detail_page_view', { page: DETAIL_PAGE, promotion_name: name });

export const walletPromotionButtonClickEvent = (
  name: string | undefined,
  clickedButton: string,
): void =>
  fullstoryEvent('w_promotion_button_click', {
    page: DETAIL_PAGE,
    promotion_type: PROMOTION_TYPE,
    promotion_name: name,
    clicked_button: clickedButton,
  });
