import { randomUUID } from 'node:crypto';

import type { Clock } from '../core/clock';
import type { Outbox } from '../core/outbox';
import type { User } from './users';

const LIFETIME = 48 * 60 * 60 * 1000;

/** The links with which users confirm their e-mail address. */
export class EmailLinks {
  private readonly byKey = new Map<string, { userId: string; email: string; sentAt: number }>();

  constructor(
    private readonly clock: Clock,
    private readonly outbox: Outbox,
  ) {}

  send({ uid, email = '' }: User): void {
    const key = randomUUID();
    this.byKey.set(key, { userId: uid, email, sentAt: this.clock.now() });
    this.outbox.send(email, `E-mail adresini doğrula: email-verification?verifiedKey=${key}`);
  }

  /** A link proves the address that it was sent to, not one that the user has entered since. */
  check(key: string, { uid, email }: User): 'confirmed' | 'expired' | 'unknown' {
    const sent = this.byKey.get(key);
    if (!sent || sent.userId !== uid || sent.email !== email) return 'unknown';
    return this.clock.now() - sent.sentAt > LIFETIME ? 'expired' : 'confirmed';
  }
}
