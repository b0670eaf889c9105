import { CanceledError } from 'axios';

/** Each sign-in and each sign-out begins another session. A sign-out takes all pages away; after a sign-in they stay. */
let current = { pages: {} };

export function beginSession({ keepsPages = false } = {}): void {
  current = { pages: keepsPages ? current.pages : {} };
}

/**
 * Returns what tells whether the session of now still lasts. What was asked for one session is no answer for the
 * next: it would sign out who has just signed in, or the other way round.
 *
 *     const isSameSession = markSession();
 *     const place = await findPlace();
 *     if (isSameSession()) keep(place);
 */
export function markSession(): () => boolean {
  const marked = current;
  return () => marked === current;
}

/**
 * State outside components, which begins anew with each session. What somebody had begun may never hear of its end: then no
 * lock, queue or note of theirs stands in the way of the next session, be it their own. Work that goes on keeps what it
 * got at its start, and tidies up there.
 *
 *     const wishes = perSession(() => new Set<string>());
 *     wishes().add(wish);
 */
export function perSession<T>(begin: () => T): () => T {
  let isSameSession = () => false;
  let state: T;
  return () => {
    if (!isSameSession()) {
      state = begin();
      isSameSession = markSession();
    }
    return state;
  };
}

/**
 * An answer belongs to the session in which its call began, and reaches nobody else. Who has asked is gone after a
 * sign-out, and hears nothing more. After a sign-in they may still wait: for them the call counts as given up.
 */
export function forThisSession<T>(answer: Promise<T>): Promise<T> {
  const asked = current;
  return new Promise((resolve, reject) => {
    const pass = (hand: () => void) => {
      if (asked === current) hand();
      else if (asked.pages === current.pages) reject(new CanceledError('Somebody has signed in'));
    };
    answer.then(
      (value) => pass(() => resolve(value)),
      (error) => pass(() => reject(error)),
    );
  });
}
