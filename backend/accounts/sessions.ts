import { randomUUID } from 'node:crypto';

import type { Clock } from '../core/clock';

export type GuestSession = { kind: 'guest'; deviceId: string };
export type UserSession = { kind: 'user'; deviceId: string; userId: string };
export type Session = GuestSession | UserSession;

/** The key under which a session's things are kept: carts, addresses, searches. */
export const ownerOf = (session: Session) =>
  session.kind === 'user' ? `user:${session.userId}` : `guest:${session.deviceId}`;

export const userIdOf = (session: Session): string | undefined =>
  session.kind === 'user' ? session.userId : undefined;

export interface TokenPair {
  token: string;
  refreshToken: string;
}

/** How long a used refresh token still counts: the answer that brought the new one may have been lost. */
const GRACE = 60_000;

interface RefreshToken {
  session: UserSession;
  /** The access token that was given out with it. */
  token: string;
  usedAt?: number;
}

/** Who holds which token. */
export class Sessions {
  private readonly byToken = new Map<string, Session>();
  private readonly byRefreshToken = new Map<string, RefreshToken>();

  constructor(private readonly clock: Clock) {}

  openGuest(deviceId: string): string {
    const token = randomUUID();
    this.byToken.set(token, { kind: 'guest', deviceId });
    return token;
  }

  openUser(userId: string, deviceId: string): TokenPair {
    const pair = { token: randomUUID(), refreshToken: randomUUID() };
    const session: UserSession = { kind: 'user', userId, deviceId };
    this.byToken.set(pair.token, session);
    this.byRefreshToken.set(pair.refreshToken, { session, token: pair.token });
    return pair;
  }

  find(token: string): Session | undefined {
    return this.byToken.get(token);
  }

  /** A refresh token serves only on the device that it was given to, and after its first use for a minute. */
  renew(refreshToken: string, deviceId: string): TokenPair | undefined {
    const held = this.byRefreshToken.get(refreshToken);
    if (!held || held.session.deviceId !== deviceId) return undefined;
    const now = this.clock.now();
    held.usedAt ??= now;
    if (now - held.usedAt > GRACE) return undefined;
    this.byToken.delete(held.token);
    return this.openUser(held.session.userId, deviceId);
  }

  /** Signing out ends what the user holds on that device; other devices stay signed in. */
  closeDevice(userId: string, deviceId: string): void {
    this.close((session) => session.userId === userId && session.deviceId === deviceId);
  }

  closeUser(userId: string): void {
    this.close((session) => session.userId === userId);
  }

  /** Every token dies at once, as after a long absence. */
  expireAll(): void {
    this.byToken.clear();
    this.byRefreshToken.clear();
  }

  private close(isMeant: (session: UserSession) => boolean): void {
    for (const [token, session] of this.byToken) {
      if (session.kind === 'user' && isMeant(session)) this.byToken.delete(token);
    }
    for (const [refreshToken, { session }] of this.byRefreshToken) {
      if (isMeant(session)) this.byRefreshToken.delete(refreshToken);
    }
  }
}
