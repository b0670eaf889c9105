import { type Session, ownerOf } from '../accounts/sessions';
import { folded } from '../core/folded';

const REMEMBERED = 10;

/** What people have searched for, kept apart by person, channel and kind of search. The latest first. */
export class SearchHistory {
  private readonly texts = new Map<string, string[]>();

  of(session: Session, salesChannelId: string, kind: string): string[] {
    return this.texts.get(keyOf(session, salesChannelId, kind)) ?? [];
  }

  add(session: Session, salesChannelId: string, kind: string, text: string): void {
    const others = this.of(session, salesChannelId, kind).filter(
      (known) => folded(known) !== folded(text),
    );
    const key = keyOf(session, salesChannelId, kind);
    this.texts.set(key, [text, ...others].slice(0, REMEMBERED));
  }

  clear(session: Session, salesChannelId: string, kind: string): void {
    this.texts.delete(keyOf(session, salesChannelId, kind));
  }
}

const keyOf = (session: Session, ...rest: string[]) => [ownerOf(session), ...rest].join('/');
