import type { ItemOption } from '../../src/features/restaurant/data/product';
import type { ResponseResult } from '../../src/services/enums/responseResult';
import type { OfferChoice } from '../campaigns/offersFor';
import { type GuestSession, ownerOf, type Session } from '../accounts/sessions';

/** What somebody wants of one product. Names and prices come from the menu whenever they are needed. */
export interface CartLine {
  itemId: string;
  productId: string;
  quantity: number;
  itemOptions: ItemOption[];
}

export interface StoredCart {
  storeId: string;
  lines: CartLine[];
  /** Baskets with a higher number were changed later. */
  change: number;
  /** What each of the customer's devices was shown last. An order is placed on the terms of its device. */
  quotes?: Map<string, Quote>;
}

/** The number is given when the basket is put back. */
type ChangedCart = Omit<StoredCart, 'change'>;

export interface Quote {
  choice: OfferChoice;
  /** What is to be paid, in lira. */
  amount: number;
}

/** So many of one product fit on a line. */
export const MAX_QUANTITY = 50;

/**
 * One basket for each user or guest and sales channel. A basket without lines does not exist.
 *
 *     world.carts.find(session, salesChannelId)?.lines
 *     world.carts.add(session, salesChannelId, storeId, { productId, quantity: 2, itemOptions: [] })
 *     world.carts.remove(session, salesChannelId)              // the order is placed
 *
 * What a basket costs stands in `cartAnswer.ts`.
 */
export class Carts {
  private readonly byKey = new Map<string, StoredCart>();
  private nextItemId = 1;
  private changes = 0;
  private ordered: ResponseResult | undefined;

  find(session: Session, salesChannelId: string): StoredCart | undefined {
    return this.byKey.get(keyOf(session, salesChannelId));
  }

  put(session: Session, salesChannelId: string, cart: ChangedCart): void {
    if (cart.lines.length === 0) return this.remove(session, salesChannelId);
    this.changes += 1;
    this.byKey.set(keyOf(session, salesChannelId), { ...cart, change: this.changes });
  }

  remove(session: Session, salesChannelId: string): void {
    this.byKey.delete(keyOf(session, salesChannelId));
  }

  /** The same product with the same options joins its line. Another store's basket is replaced. */
  add(
    session: Session,
    salesChannelId: string,
    storeId: string,
    added: Omit<CartLine, 'itemId'>,
  ): void {
    const found = this.find(session, salesChannelId);
    const cart: ChangedCart = found?.storeId === storeId ? found : { storeId, lines: [] };
    const twin = cart.lines.find(
      (line) => wishOf(line) === wishOf(added) && line.quantity + added.quantity <= MAX_QUANTITY,
    );
    if (twin) twin.quantity += added.quantity;
    else cart.lines.push({ ...added, itemId: String(this.nextItemId++) });
    this.put(session, salesChannelId, cart);
  }

  /** Keeps what this device has just been shown. */
  quote(session: Session, salesChannelId: string, quote: Quote): void {
    const cart = this.find(session, salesChannelId);
    if (cart) cart.quotes = new Map(cart.quotes).set(session.deviceId, quote);
  }

  quoteFor(session: Session, salesChannelId: string): Quote | undefined {
    return this.find(session, salesChannelId)?.quotes?.get(session.deviceId);
  }

  /** Somebody who signs in keeps, in each channel, the basket that was changed last: the guest's or their own. */
  hand(guest: GuestSession, userId: string): void {
    const from = `${ownerOf(guest)}|`;
    for (const [key, cart] of this.byKey) {
      if (!key.startsWith(from)) continue;
      this.byKey.delete(key);
      const own = `user:${userId}|${key.slice(from.length)}`;
      if (cart.change > (this.byKey.get(own)?.change ?? 0)) this.byKey.set(own, cart);
    }
  }

  /** The next call about a basket changes nothing and answers with this result. */
  orderResult(result: ResponseResult): void {
    this.ordered = result;
  }

  takeOrderedResult(): ResponseResult | undefined {
    const result = this.ordered;
    this.ordered = undefined;
    return result;
  }
}

const keyOf = (session: Session, salesChannelId: string) => `${ownerOf(session)}|${salesChannelId}`;

const wishOf = ({ productId, itemOptions }: Omit<CartLine, 'itemId'>) =>
  JSON.stringify([productId, itemOptions]);
