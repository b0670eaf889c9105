import type { SavedOrderNote } from '../../src/features/checkout/data/orderNote';

/** The notes that users keep for their next orders. */
export class OrderNotes {
  private readonly byUser = new Map<string, SavedOrderNote[]>();
  private nextId = 1;

  of(userId: string): SavedOrderNote[] {
    return this.byUser.get(userId) ?? [];
  }

  /** A text that is kept already is not kept twice. */
  add(userId: string, note: string): void {
    if (this.of(userId).some((one) => one.note === note)) return;
    this.byUser.set(userId, [...this.of(userId), { id: String(this.nextId++), note }]);
  }

  /** False when the user has no such note. */
  remove(userId: string, id: string): boolean {
    const rest = this.of(userId).filter((one) => one.id !== id);
    const isFound = rest.length < this.of(userId).length;
    this.byUser.set(userId, rest);
    return isFound;
  }
}
