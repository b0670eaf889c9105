import { randomInt } from 'node:crypto';

import type { Clock } from '../core/clock';
import type { Outbox } from '../core/outbox';

const SECONDS = 1000;
const LIFETIME = 300 * SECONDS;
const MAX_TRIES = 5;

/** How long a number waits before it gets another code. */
export const WAIT_SECONDS = 60;

type CodeVerdict = 'correct' | 'OtpCodeNotCorrect' | 'OtpCodeNotAvailable' | 'MaxTrialCountReached';

interface SentCode {
  code: string;
  sentAt: number;
  tries: number;
}

/** The codes that prove that somebody holds a telephone. Each is good for one sign-in. */
export class OneTimeCodes {
  private readonly byPhone = new Map<string, SentCode>();

  /** The known numbers belong to test users and always get the same code. */
  constructor(
    private readonly clock: Clock,
    private readonly outbox: Outbox,
    private readonly knownCodes: Readonly<Record<string, string>>,
  ) {}

  /** Nothing is sent, and false comes back, while the number has to wait. */
  send(phone: string, hashForAndroid: string): boolean {
    const last = this.byPhone.get(phone);
    const now = this.clock.now();
    if (last && now - last.sentAt < WAIT_SECONDS * SECONDS) return false;

    const code = this.knownCodes[phone] ?? String(randomInt(1_000_000)).padStart(6, '0');
    this.byPhone.set(phone, { code, sentAt: now, tries: 0 });
    this.outbox.send(phone, `Onay kodun: ${code} ${hashForAndroid}`.trim());
    return true;
  }

  check(phone: string, code: string): CodeVerdict {
    const sent = this.byPhone.get(phone);
    if (!sent || this.clock.now() - sent.sentAt > LIFETIME) return 'OtpCodeNotAvailable';
    if (sent.tries >= MAX_TRIES) return 'MaxTrialCountReached';
    if (sent.code !== code) {
      sent.tries += 1;
      return 'OtpCodeNotCorrect';
    }
    this.byPhone.delete(phone);
    return 'correct';
  }
}
