import { type Session, ownerOf } from '../accounts/sessions';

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
    this.remove(session, salesChannelId, storeId);
    const key = keyOf(session, salesChannelId);
    this.storeIds.set(key, [storeId, ...this.of(session, salesChannelId)]);
  }

  remove(session: Session, salesChannelId: string, storeId: string): void {
    const rest = this.of(session, salesChannelId).filter((id) => id !== storeId);
    this.storeIds.set(keyOf(session, salesChannelId), rest);
  }
}

const keyOf = (session: Session, salesChannelId: string) => `${ownerOf(session)}/${salesChannelId}`;
