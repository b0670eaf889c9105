/*
 * Keeps liked restaurants in memory, in one list for each owner and channel. Changes replace the
 * list instead of altering it, so a list handed out earlier stays as it was.
 */
import { type Session, ownerOf } from '../accounts/sessions';
import { CHANNEL_IDS } from '../tenant/tenant';

/** The restaurants that people like, for each person and channel. */
export class Favourites {
  private readonly storeIds = new Map<string, string[]>();

  /** The latest first. */
  of(session: Session, salesChannelId: string): string[] {
    return this.storeIds.get(keyOf(session, salesChannelId)) ?? [];
  }

  has(session: Session, salesChannelId: string, storeId: string): boolean {
    return this.of(session, salesChannelId).includes(storeId);
  }

  add(session: Session, salesChannelId: string, storeId: string): void {
    // Without this, liking a restaurant again would list it twice. Now it moves to the front.
    this.remove(session, salesChannelId, storeId);
    const key = keyOf(session, salesChannelId);
    this.storeIds.set(key, [storeId, ...this.of(session, salesChannelId)]);
  }

  remove(session: Session, salesChannelId: string, storeId: string): void {
    const rest = this.of(session, salesChannelId).filter((id) => id !== storeId);
    // Removing the last one leaves an empty list under the key, which reads the same as none.
    this.storeIds.set(keyOf(session, salesChannelId), rest);
  }
}

const keyOf = (session: Session, salesChannelId: string) => `${ownerOf(session)}/${salesChannelId}`;

/** What Deniz likes for delivery. backend/README.md tells why. */
export function addTestFavourites(favourites: Favourites): void {
  const deniz: Session = { kind: 'user', userId: '1', deviceId: '' };
  // Each one goes to the front, so the list ends up in reverse: the burger restaurant first, the
  // dessert one last.
  ['serbetli-bahcelievler', 'wokino-bahcelievler', 'tombul-burger-kizilay'].forEach((id) =>
    favourites.add(deniz, CHANNEL_IDS.Delivery, id),
  );
}
