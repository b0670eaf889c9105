import { useEffect, useEffectEvent, useRef } from 'react';

import { fullstoryErrorLog } from '#/analytics/fullstory';
import { usePublicTokenMutation, useRefreshTokenMutation } from '#/features/auth/data/session';
import { onReturnToApp } from '#/platform/appActivity';
import { onConnectionBack } from '#/platform/connection';
import { readPushToken } from '#/platform/pushMessages';
import { isUnauthorised, refusalOf, untilAnswered } from '#/services/http/answer';
import { queryClient } from '#/services/query/queryClient';
import { describeError } from '#/services/secrets';
import type { AuthSession } from '#/services/session/auth.context';
import { markSession } from '#/services/session/currentSession';
import { isRefused, onRefusal } from '#/services/session/refusedToken';
import { removeItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

const PUBLIC_TOKEN_FAILED = 'mutatePublicTokenMutation error: ';
const REFRESH_FAILED = 'mutateRefreshTokenMutation error: ';

/** A token refused within this time after it came, in milliseconds, is good: what was asked isn't allowed. */
const SURELY_GOOD = 60_000;

/**
 * How long none follows a renewal that has failed, in milliseconds. Then whatever is refused next sets off another. A line
 * that comes up a moment late is there by then; a service that is down is asked less often.
 */
const PAUSE = { first: 2000, later: 10_000 };

interface Renewal {
  promise: Promise<void>;
  isSameSession: () => boolean;
}

interface Options {
  isLoggedIn: boolean;
  /** The session is starting or ending: what is refused now needs no renewal of its own. */
  isBusy: boolean;
  onTokens: (tokens: Pick<AuthSession, 'token' | 'refreshToken'>) => void;
  /** The back end has ended the user's session. */
  onEnded: () => Promise<void>;
}

/**
 * Returns what renews the tokens, one renewal at a time. It also does so by itself, behind the page, when they end
 * while the app runs: what had failed is asked again, and the next press works. It never rejects.
 */
export function useTokenRenewal({
  isLoggedIn,
  isBusy,
  onTokens,
  onEnded,
}: Options): () => Promise<void> {
  const { mutateAsync: requestPublicToken } = usePublicTokenMutation();
  const { mutateAsync: refreshTokens } = useRefreshTokenMutation();
  const underWay = useRef<Renewal>(undefined);
  const nextTime = useRef(0);
  const failures = useRef(0);

  async function renewAsGuest() {
    // On iPhones they outlive the app: without the new one they would open the last user's account.
    removeItemFromStorage(StorageKeyEnum.Token);
    removeItemFromStorage(StorageKeyEnum.RefreshToken);
    try {
      const { data } = await untilAnswered(requestPublicToken);
      onTokens({ token: data.token });
      return true;
    } catch (error) {
      fullstoryErrorLog(PUBLIC_TOKEN_FAILED + describeError(error));
      return false;
    }
  }

  async function renewAsUser(isSameSession: () => boolean) {
    const firebaseToken = await readPushToken().catch(() => '');
    if (!isSameSession()) return false;
    try {
      const { data } = await untilAnswered(() => refreshTokens({ firebaseToken }));
      onTokens(data);
      return true;
    } catch (error) {
      fullstoryErrorLog(REFRESH_FAILED + describeError(error));
      // Any other refusal may be a gateway's. But where the token has ended, too, only a sign-in leads on.
      if (isUnauthorised(error) || (refusalOf(error) && isRefused())) await onEnded();
      return false;
    }
  }

  async function run(isSameSession: () => boolean) {
    const isRenewed = await (isLoggedIn ? renewAsUser : renewAsGuest)(isSameSession);
    failures.current = isRenewed ? 0 : failures.current + 1;
    const pause = failures.current > 1 ? PAUSE.later : PAUSE.first;
    nextTime.current = Date.now() + (isRenewed ? SURELY_GOOD : pause);
    if (!isRenewed) return;
    void queryClient.invalidateQueries({ predicate: ({ state }) => state.status === 'error' });
  }

  function renew(): Promise<void> {
    if (underWay.current?.isSameSession()) return underWay.current.promise;
    const isSameSession = markSession();
    const renewal = { promise: run(isSameSession), isSameSession };
    underWay.current = renewal;
    return renewal.promise.finally(() => {
      if (underWay.current === renewal) underWay.current = undefined;
    });
  }

  const renewRefused = useEffectEvent(async () => {
    const rest = nextTime.current - Date.now();
    // The phone's clock may have been set back.
    const isDue = rest < 0 || rest > SURELY_GOOD;
    if (!isBusy && isRefused() && (isDue || underWay.current)) await renew();
  });
  useEffect(() => {
    const stopListening = onRefusal(() => renewRefused());
    const stopWatching = onReturnToApp(() => {
      nextTime.current = 0;
      void renewRefused();
    });
    const stopWaiting = onConnectionBack(() => {
      nextTime.current = 0;
      failures.current = 0;
    });
    return () => {
      stopWaiting();
      stopListening();
      stopWatching();
    };
  }, []);

  return renew;
}
