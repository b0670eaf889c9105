import { fullstoryEvent } from '#/analytics/fullstory';
import { logEvent } from '#/platform/eventAnalytics';

/** The ways to bring money into the wallet. */
export const AddMoneyType = {
  WithEft: 'with_eft',
  WithCard: 'with_card',
  AutomaticInstruction: 'auto_instruction',
} as const;
export type AddMoneyType = (typeof AddMoneyType)[keyof typeof AddMoneyType];

interface PageEvent {
  page: string;
}

export const addMoneyBottomSheetViewEvent = ({ page }: PageEvent): void =>
  fullstoryEvent('w_add_money_bottom_sheet_view', { page });

export function addMoneyTypeClickEvent({ page, type }: PageEvent & { type: AddMoneyType }): void {
  fullstoryEvent('w_add_money_type_click', { page });
  logEvent('wallet_add_money_type_click', { type });
}

// By bank transfer

type BankEvent = PageEvent & { bankName?: string };

export const bankSelectionViewEvent = ({ page }: PageEvent): void =>
  fullstoryEvent('w_bank_selection_view', { page });

export function bankSelectedEvent({ page, bankName }: BankEvent): void {
  fullstoryEvent('w_bank_selected', { page, bank_name: bankName });
  logBankChosen(bankName);
}

export function addMoneyInformationViewEvent({ page, bankName }: BankEvent): void {
  fullstoryEvent('w_add_money_information_view', { page });
  logBankChosen(bankName);
}

const logBankChosen = (name?: string) =>
  logEvent('wallet_add_money', { type: AddMoneyType.WithEft, step: 'bank_choosen', name });

export const itemCopiedEvent = ({ copiedItem }: { copiedItem: string }): void =>
  fullstoryEvent('w_item_copied', { copied_item: copiedItem });

// By card

/** Either a preset amount was chosen or one was typed. */
interface AmountEvent extends PageEvent {
  amountSelection?: boolean;
  selectedAmount?: number;
  determinedAmount?: number;
}

const amountOf = ({ amountSelection, selectedAmount, determinedAmount }: AmountEvent) => ({
  amount_selection: amountSelection,
  selected_amount: selectedAmount,
  determined_amount: determinedAmount,
});

export function uploadMoneyPageViewEvent({
  page,
  availablePayment,
}: PageEvent & { availablePayment?: boolean }): void {
  fullstoryEvent('w_upload_money_page_view', { available_payment: availablePayment, page });
  logEvent('wallet_add_money', { type: AddMoneyType.WithCard, step: 'amount_selection' });
}

export function addMoneyClickEvent(event: AmountEvent & { orderValidation?: boolean }): void {
  fullstoryEvent('w_add_money_click', {
    page: event.page,
    ...amountOf(event),
    order_validation: event.orderValidation,
  });
  logEvent('wallet_add_money_click');
}

export const paymentMethodClickEvent = ({ page }: PageEvent): void =>
  fullstoryEvent('w_payment_method_click', { page });

export const registeredCardBottomSheetEvent = ({
  page,
  cardCount,
}: PageEvent & { cardCount?: number }): void =>
  fullstoryEvent('w_registered_card_bottom_sheet', { page, card_count: cardCount });

export const registeredCardChangedEvent = ({ page }: PageEvent): void =>
  fullstoryEvent('w_registered_card_changed', { page });

export const addCardClickEvent = ({
  page,
  clickedItem,
}: PageEvent & { clickedItem: 'PaymentMethodSection' | 'BottomSheet' | 'Button' }): void =>
  fullstoryEvent('w_add_card_click', { page, clicked_item: clickedItem });

export function moneyAddedEvent({
  moneyAmount,
  type,
}: {
  moneyAmount?: number;
  type?: string;
}): void {
  fullstoryEvent('w_money_added', { money_amount: moneyAmount, type });
  logEvent('wallet_add_money_success', { type, value: moneyAmount, currency: 'TRY' });
}

export const moneyAddedWithCardEvent = (event: AmountEvent & { registeredCard?: boolean }): void =>
  fullstoryEvent('w_money_added_wcard', {
    page: event.page,
    registered_card: event.registeredCard,
    ...amountOf(event),
  });

export const goHomepageClickEvent = ({ page }: PageEvent): void =>
  fullstoryEvent('w_go_homepage_click', { page });

// Adding a card

type CardEvent = PageEvent & { cardRegisteredToVeskopay?: boolean };

export function cardPageViewEvent({ page }: PageEvent): void {
  fullstoryEvent('w_card_page_view', { page });
  logEvent('wallet_add_card');
}

export const registerCardClickEvent = ({ page, cardRegisteredToVeskopay }: CardEvent): void =>
  fullstoryEvent('w_register_card_click', {
    page,
    card_registered_to_veskopay: cardRegisteredToVeskopay,
  });

export function cardAddedEvent({ page, cardRegisteredToVeskopay }: CardEvent): void {
  fullstoryEvent('w_card_added', { page, card_registered_to_veskopay: cardRegisteredToVeskopay });
  logEvent('wallet_add_card_success');
}
