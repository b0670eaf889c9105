import { fullstoryEvent } from '#/analytics/fullstory';

const PAGE = 'WalletResult';

export const errorPageViewEvent = (message?: string): void =>
  fullstoryEvent('w_error_page_view', { page: PAGE, error_messages: message });

export const errorPageButtonClickEvent = (message?: string, clickedButton?: string): void =>
  fullstoryEvent('w_error_page_button_click', {
    page: PAGE,
    error_message: message,
    clicked_button: clickedButton,
  });
