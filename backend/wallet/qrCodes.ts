import { randomInt } from 'node:crypto';

import type { Clock } from '../core/clock';

interface Code {
  userId: string;
  code: string;
  expiresAt: number;
}

/** The codes that users show at the till. Each user has one at a time. */
export class QrCodes {
  /** In milliseconds. */
  lifetime = 3 * 60 * 1000;

  private valid: Code[] = [];

  constructor(private readonly clock: Clock) {}

  /** The user's code. It stays the same until it runs out, unless a new one is wanted. */
  codeOf(userId: string, isNewWanted: boolean): Code {
    const now = this.clock.now();
    this.valid = this.valid.filter(
      (one) => one.expiresAt > now && !(isNewWanted && one.userId === userId),
    );
    const current = this.valid.find((one) => one.userId === userId);
    if (current) return current;

    const created = { userId, code: this.unusedCode(), expiresAt: now + this.lifetime };
    this.valid.push(created);
    return created;
  }

  /** The till takes a code: it tells whose it is, and no other order can use it. */
  take(code: string): string | undefined {
    const found = this.valid.find((one) => one.code === code && one.expiresAt > this.clock.now());
    this.valid = this.valid.filter((one) => one !== found);
    return found?.userId;
  }

  private unusedCode(): string {
    const code = String(randomInt(100_000, 1_000_000));
    return this.valid.some((one) => one.code === code) ? this.unusedCode() : code;
  }
}
