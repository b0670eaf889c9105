import type { PaymentStep } from '#/features/checkout/data/addOrder';
import type { ApmType, MealCardWallet } from '#/features/checkout/data/mealCard';
import { attempt } from '#/platform/attempt';
import type { IconName } from '#/ui/Icon/icons';

/** The payment methods of the meal cards that the app can pay with. */
export type MealCardCode = 'TicketCardOnline' | 'MetropolCardOnline' | 'MultinetOnline';

export const isMealCardCode = (code: string): code is MealCardCode => code in ApmEnum;

/** How payments name the providers. */
export const ApmEnum: Record<MealCardCode, ApmType> = {
  TicketCardOnline: 'EDENRED',
  MetropolCardOnline: 'METROPOL',
  MultinetOnline: 'MULTINET',
};

export const MealCardIconEnum: Record<MealCardCode, IconName> = {
  TicketCardOnline: 'edenred',
  MetropolCardOnline: 'metropol',
  MultinetOnline: 'multinet',
};

export const MealCardImageEnum: Record<MealCardCode, IconName> = {
  TicketCardOnline: 'edenred_big',
  MetropolCardOnline: 'metropol_big',
  // There is no larger picture of this provider.
  MultinetOnline: 'multinet',
};

/** How many digits a provider's one-time code has. */
export const MealCardPinCountEnum: Record<MealCardCode, number> = {
  TicketCardOnline: 6,
  MetropolCardOnline: 5,
  MultinetOnline: 6,
};

/** Where a refused-for-now payment lists the card's wallets. */
export const MealCardAdditionalDataEnum: Partial<Record<MealCardCode, string>> = {
  MetropolCardOnline: 'metropolWalletList',
};

export const MealCardEnum = { edenred: 'edenred', multinet: 'multinet' } as const;

/** Whether a card is entered by its number or by the telephone number that stands for it. */
export const MealCardInputEnum = { credit_card: 'credit_card', phone: 'phone' } as const;

export interface MealCardWalletOption extends MealCardWallet {
  productName?: string;
  walletName?: string;
}

/** The wallets of a card that has several. What the provider sends is a text, and may be no list. */
export function walletsToChooseFrom(
  code: string,
  additionalData: PaymentStep['additionalData'],
): MealCardWalletOption[] {
  const field = isMealCardCode(code) ? MealCardAdditionalDataEnum[code] : undefined;
  const list: unknown = attempt(() => JSON.parse((field && additionalData?.[field]) ?? ''));
  return Array.isArray(list) ? list.filter(isOption) : [];
}

const isOption = (one: unknown): one is MealCardWalletOption =>
  typeof one === 'object' && one !== null && 'walletId' in one && 'productId' in one;
