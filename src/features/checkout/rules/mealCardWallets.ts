import type { PaymentStep } from '#/features/checkout/data/addOrder';
import type { MealCardWallet } from '#/features/checkout/data/mealCard';
import { attempt } from '#/platform/attempt';

import { isMealCardCode, MealCardAdditionalDataEnum } from './mealCards';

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
