import { fullstoryEvent } from '#/analytics/fullstory';

export const chargesPageViewEvent = (): void => fullstoryEvent('w_charges_page_view');

export const limitsPageViewEvent = (): void => fullstoryEvent('w_limits_page_view');

export const profilePageViewEvent = ({ accountVerified }: { accountVerified: boolean }): void =>
  fullstoryEvent('w_profile_page_view', { account_verified: accountVerified });

export const walletProfileItemClickEvent = ({ clickedItem }: { clickedItem: string }): void =>
  fullstoryEvent('w_profile_item_click', { clicked_item: clickedItem });
