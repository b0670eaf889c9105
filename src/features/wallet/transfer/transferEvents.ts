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

export const contactInfoViewEvent = (): void => fullstoryEvent('w_contact_info_view');

export const contactInfoContinueEvent = (): void => fullstoryEvent('w_contact_info_continue');

interface ContactAccess {
  page: string;
  userHasContact: boolean;
  contactsConnected: boolean;
}

const accessProperties = ({ page, userHasContact, contactsConnected }: ContactAccess) => ({
  page,
  user_has_contact: userHasContact,
  contacts_connected: contactsConnected,
});

export const contactListViewEvent = (access: ContactAccess): void =>
  fullstoryEvent('w_contact_list_view', accessProperties(access));

export function addContactClickEvent({ page }: { page: string }): void {
  fullstoryEvent('w_add_contact_click', { page });
  logEvent('wallet_send_money', { step: 'with_contacts' });
}

export function addPhoneManuallyEvent(access: ContactAccess): void {
  fullstoryEvent('w_add_phone_manually', accessProperties(access));
  logEvent('wallet_send_money', { step: 'with_phone_number' });
}

export const contactConnectedEvent = ({ page }: { page: string }): void =>
  fullstoryEvent('w_contact_connected', { page });

export const contactSearchEvent = ({ page }: { page: string }): void =>
  fullstoryEvent('w_contact_search', { page });

export function contactClickEvent(click: { page: string; clickedBySearch: boolean }): void {
  fullstoryEvent('w_contact_click', { page: click.page, clicked_by_search: click.clickedBySearch });
  logEvent('wallet_send_money', { step: 'contact_choosen' });
}

export const sendMoneyViewEvent = (): void => fullstoryEvent('w_send_money_view');

/** The next two differ in their step alone. */
export function clickSendMoneyContinueEvent(): void {
  fullstoryEvent('w_send_money_approve_click');
  logEvent('wallet_send_money', { step: 'amount' });
}

export function clickSendMoneyApproveEvent(): void {
  fullstoryEvent('w_send_money_approve_click');
  logEvent('wallet_send_money', { step: 'approve' });
}

export const transactionConfirmationViewEvent = (view: {
  page: string;
  moneyAmount: number;
  type: string;
  clickedButton: string;
}): void =>
  fullstoryEvent('w_transaction_confirmation_view', {
    page: view.page,
    money_amount: view.moneyAmount,
    type: view.type,
    clicked_button: view.clickedButton,
  });

export function sendMoneyErrorEvent({ message }: { message: string }): void {
  fullstoryEvent('w_send_money_error');
  logEvent('wallet_send_money_error', { message });
}

export function moneySentEvent(sent: {
  page: string;
  amount: number;
  type: string;
  moneyType: string;
}): void {
  fullstoryEvent('w_money_sent', {
    page: sent.page,
    money_amount: sent.amount,
    type: sent.type,
    money_type: sent.moneyType,
  });
  logEvent('wallet_send_money_success', { value: sent.amount, currency: 'TRY' });
}

export const moneyRequestViewEvent = ({ amount }: { amount: number }): void =>
  fullstoryEvent('w_money_request_view', {
    page: 'WalletTransactionApprovalScreen',
    money_amount: amount,
    type: '“Veskopay Hesabına”',
  });
