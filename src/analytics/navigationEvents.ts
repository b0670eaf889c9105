/*
 * Reports presses on tabs and on the back button. A press on the main tab bar goes to both
 * fullstory and the analytics platform, with different parameters, while the other two events go
 * to fullstory alone.
 */
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import { fullstoryEvent } from './fullstory';
import { prepareChannelInfoParamsForEvents } from './parameters/channel';
import { generateBottomPageNameFromIndex, getClickedItemLabel } from './parameters/tabs';

/** A tab was pressed. The page is that of the tab which had the focus until then. */
export function bottomBarItemClickEvent(
  merchant: Merchant,
  focusedIndex: number,
  label: string,
  isLoggedIn?: boolean,
): void {
  // An index outside the known tabs, such as 5, gives an empty page name and no error.
  const page = generateBottomPageNameFromIndex(focusedIndex);
  fullstoryEvent('bottom_bar_item_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    clicked_item: getClickedItemLabel(label),
  });
  // Here the label goes out as it is and the page is left out, whereas fullstory gets the mapped
  // text: 'orders' becomes 'Siparişlerim'.
  logEvent('bottom_bar_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    name: label,
  });
}

export function goBackButtonClickEvent(
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  routeName: string,
): void {
  // Only this route is renamed here. 'RestaurantProduct' becomes 'Product Detail' later, in the
  // channel parameters.
  const page = routeName === 'CampaignDetailCheckout' ? 'Campaign Detail' : routeName;
  fullstoryEvent(
    'go_back_button_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
  );
}

/** A tab of the wallet was pressed. */
export const clickBottomBarEvent = (event: { page: string; clickedItem: string }): void =>
  fullstoryEvent('w_bottom_bar_click', { page: event.page, clicked_item: event.clickedItem });
