import { fullstoryEvent } from '#/analytics/fullstory';
import { logEvent } from '#/platform/eventAnalytics';

export const sendMoneyBottomSheetViewEvent = ({ page }: { page: string }): void =>
  fullstoryEvent('w_send_money_bottom_sheet_view', { page });

export function sendMoneyTypeClickEvent({
  page,
  type,
}: {
  page: string;
  type: 'Para Gönder' | 'Para İste';
}): void {
  fullstoryEvent('w_send_money_type_click', { page, type });
  logEvent('wallet_send_money', { step: type });
}
