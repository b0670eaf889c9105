/*
 * Tells fullstory that a popup was shown or that a button in it was pressed. Both events begin
 * with the channel parameters and carry title and text under the same field names, so a press can
 * be matched with its view.
 */
import type { Merchant } from '#/services/channel/merchant';
import type { PopupOptions } from '#/ui/Popup/popupOptions';

import { fullstoryEvent } from './fullstory';
import { prepareChannelInfoParamsForEvents } from './parameters/channel';

/**
 * Of the popup's options only the title and the description are sent.
 */
export function viewPopUpEvent(
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  { title, description }: PopupOptions,
  page: string,
): void {
  fullstoryEvent('view_popup', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    popup_title: title,
    popup_content: description,
  });
}

export function clickPopUpEvent(
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  title: string | undefined,
  content: string | undefined,
  button: string | undefined,
  page: string,
): void {
  fullstoryEvent('click_popup', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    popup_title: title,
    popup_content: content,
    clicked_popup_button: button,
  });
}
