/*
 * Keeps saved meal cards in memory by user id. Saving removes the provider's earlier card first,
 * so the new one replaces it and goes to the end of the list. Lists are replaced and not edited,
 * so an array that was handed out before stays as it was.
 */
import type { MealCard } from '../../src/features/checkout/data/mealCard';
import { PaymentMethodCode } from '../../src/features/checkout/data/paymentMethod';

/**
 * A code that is missing here still gives a card, with an undefined cardType.
 */
const CARD_TYPES: Partial<Record<string, string>> = {
  [PaymentMethodCode.TicketCardOnline]: 'Edenred',
  [PaymentMethodCode.MetropolCardOnline]: 'Metropol',
  [PaymentMethodCode.MultinetOnline]: 'Multinet',
};

/** The meal cards that users have saved with an order: one for each provider. */
export class MealCards {
  private readonly byUser = new Map<string, MealCard[]>();

  of(userId: string): MealCard[] {
    return this.byUser.get(userId) ?? [];
  }

  save(userId: string, methodCode: string, cardToken?: string): void {
    this.remove(userId, [methodCode]);
    const card = { cardProvider: methodCode, cardToken, cardType: CARD_TYPES[methodCode] };
    this.byUser.set(userId, [...this.of(userId), card]);
  }

  remove(userId: string, methodCodes: string[]): void {
    const rest = this.of(userId).filter(({ cardProvider }) => !methodCodes.includes(cardProvider));
    this.byUser.set(userId, rest);
  }
}
