import { randomUUID } from 'node:crypto';

import type { Clock } from '../core/clock';

const LIFETIME = 30 * 60 * 1000;

interface SignUp {
  phone: string;
  userId: string;
  startedAt: number;
}

/** People who have proved their telephone and have no account yet. */
export class SignUps {
  private readonly byKey = new Map<string, SignUp>();

  constructor(private readonly clock: Clock) {}

  /** Gives the key that opens the account, for this number only. */
  start(phone: string, userId: string): string {
    const key = randomUUID();
    this.byKey.set(key, { phone, userId, startedAt: this.clock.now() });
    return key;
  }

  find(key: string, phone: string): SignUp | undefined {
    const signUp = this.byKey.get(key);
    if (signUp?.phone !== phone) return undefined;
    return this.clock.now() - signUp.startedAt > LIFETIME ? undefined : signUp;
  }

  finish(key: string): void {
    this.byKey.delete(key);
  }
}
