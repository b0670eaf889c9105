/*
 * Builds the in-memory stores for order notes, meal cards and Masterpass payments, and fills the
 * first two with sample records. Each call makes new stores, so two results share no state.
 */
import { MealCards } from './mealCards';
import { Masterpass } from './masterpass';
import { OrderNotes } from './orderNotes';

/** What the checkout keeps for its users, beside baskets and money. */
export interface Checkout {
  orderNotes: OrderNotes;
  mealCards: MealCards;
  masterpass: Masterpass;
}

export function createCheckout(): Checkout {
  const orderNotes = new OrderNotes();
  orderNotes.add('1', 'Kapıya bırakıp mesaj atabilir misiniz?');
  orderNotes.add('1', 'Zil çalışmıyor, lütfen telefonla arayın.');

  const mealCards = new MealCards();
  mealCards.save('1', 'TicketCardOnline', '6036819041752253');
  mealCards.save('2', 'MultinetOnline', '5554445566');
  // Saved without a token, so this card's cardToken is undefined.
  mealCards.save('4', 'MetropolCardOnline');

  return { orderNotes, mealCards, masterpass: new Masterpass() };
}
