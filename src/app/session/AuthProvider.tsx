import { type PropsWithChildren, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { fullstoryErrorLog } from '#/analytics/fullstory';
import { insiderLogout } from '#/analytics/insider';
import { logoutMutation, usePublicTokenMutation } from '#/features/auth/data/session';
import { forgetDetailsOfNetworkPayment } from '#/features/checkout/data/networkMoney';
import { type TextKey, translate } from '#/i18n/translate';
import { setCrashUser } from '#/platform/crashReports';
import { deviceUniqueId } from '#/platform/device';
import { inTime } from '#/platform/inTime';
import { hasNoAnswer, untilAnswered } from '#/services/http/answer';
import { oneAtATime } from '#/services/oneAtATime';
import { queryClient } from '#/services/query/queryClient';
import { renewAnswers } from '#/services/query/renewAnswers';
import { describeError } from '#/services/secrets';
import { AuthContext, type AuthState } from '#/services/session/auth.context';
import { beginSession } from '#/services/session/currentSession';
import {
  getBooleanItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { KEYS_OF_USER, StorageKeyEnum } from '#/services/storage/storageKeys';
import { Splash } from '#/ui/Splash/Splash';
import { showToast } from '#/ui/Toast/showToast';

import { AuthReducerActionTypeEnum } from './authReducer';
import { useAuthReducer } from './useAuthReducer';
import { useTokenRenewal } from './useTokenRenewal';

const START_FAILED = 'start of the session error: ';
const LOGOUT_FAILED = 'logout mutatePublicTokenMutation error: ';
const DELETION_FAILED = 'deleteUser mutatePublicTokenMutation error: ';

/**
 * Nobody looks at the splash for longer, in milliseconds; new tokens are taken when they come. A user has some to go on
 * with, a guest without any sees an error page until then.
 */
const LONGEST_WAIT = { user: 5000, guest: 10_000, signOut: 10_000 };

/** Ends the session there. Once the wait for it is over nothing goes out any more: it would end the next session. */
function tellBackEnd(): Promise<unknown> {
  const wait = new AbortController();
  const told = untilAnswered(() => logoutMutation(wait.signal));
  return inTime(told, LONGEST_WAIT.signOut).finally(() => wait.abort());
}

/**
 * Owns who uses the app. While a token is fetched or a session ends, the splash stands in place of
 * everything beneath, and all of it mounts afresh afterwards.
 */
export function AuthProvider({ children }: PropsWithChildren) {
  // The first is the start itself.
  const [operationsUnderWay, setOperationsUnderWay] = useState(1);
  const isBusy = operationsUnderWay > 0;
  const [session, dispatch] = useAuthReducer();
  const { mutateAsync: requestPublicToken } = usePublicTokenMutation();

  const setSession = (isLoggedIn: boolean, token?: string, refreshToken?: string) =>
    dispatch({
      type: AuthReducerActionTypeEnum.TOKEN,
      payload: { token, refreshToken, isLoggedIn },
    });

  /** Runs an operation behind the splash. A failure is written to the recording under its label. */
  async function behindSplash(failureLabel: string, operation: () => Promise<void>) {
    setOperationsUnderWay((count) => count + 1);
    await operation()
      .catch((error) => fullstoryErrorLog(failureLabel + describeError(error)))
      .finally(() => setOperationsUnderWay((count) => count - 1));
  }

  // Behind the splash nobody would see it, and the page afterwards looks as if nothing had happened.
  const wordAfterSplash = useRef<TextKey>(undefined);
  useEffect(() => {
    if (isBusy || !wordAfterSplash.current) return;
    showToast({ type: 'error', text: translate(wordAfterSplash.current) });
    wordAfterSplash.current = undefined;
  }, [isBusy]);

  const [endOnce] = useState(oneAtATime);
  const endSession = ({ hasEnded }: { hasEnded: boolean }) =>
    endOnce(() =>
      behindSplash(LOGOUT_FAILED, async () => {
        wordAfterSplash.current = 'BE.unExpectedError';
        await tellBackEnd().catch((error) => {
          // Whose session the back end has ended, or doesn't know any more, is a guest whatever this call says.
          if (!hasEnded && hasNoAnswer(error)) throw error;
        });
        // Whose session has ended by itself finds all of it when they are back.
        if (!hasEnded) forgetDetailsOfNetworkPayment();
        await becomeGuest(LOGOUT_FAILED);
        wordAfterSplash.current = hasEnded ? 'checkout.error.invalid.user' : undefined;
      }),
    );

  const deleteUser = () =>
    behindSplash(DELETION_FAILED, () => {
      forgetDetailsOfNetworkPayment();
      return becomeGuest(DELETION_FAILED);
    });

  const onDeletedAccount = useRef<() => void>(undefined);
  const endRefusedSession = () => {
    const onDeleted = onDeletedAccount.current;
    onDeleted?.();
    return onDeleted ? deleteUser() : endSession({ hasEnded: true });
  };

  /**
   * Forgets the user. Once the tokens are gone nothing may keep the rest from happening: without a public
   * token the app goes on as a guest without one.
   */
  async function becomeGuest(failureLabel: string) {
    beginSession();
    onDeletedAccount.current = undefined;
    if (getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) === true) {
      setItemToStorage(StorageKeyEnum.IsLoggedIn, false);
    }
    KEYS_OF_USER.forEach((key) => removeItemFromStorage(key));
    const token = await inTime(untilAnswered(requestPublicToken), LONGEST_WAIT.guest).then(
      ({ data }) => data.token,
      (error) => void fullstoryErrorLog(failureLabel + describeError(error)),
    );
    insiderLogout();
    queryClient.clear();
    setCrashUser(null);
    dispatch({ type: AuthReducerActionTypeEnum.LOGOUT });
    setSession(false, token);
  }

  const renewTokens = useTokenRenewal({
    isLoggedIn: session.isLoggedIn,
    isBusy,
    onTokens: ({ token, refreshToken }) => {
      // Who gets new ones still has an account.
      onDeletedAccount.current = undefined;
      setSession(session.isLoggedIn, token, refreshToken);
    },
    onEnded: endRefusedSession,
  });

  const startSession = () =>
    behindSplash(START_FAILED, () =>
      inTime(renewTokens(), LONGEST_WAIT[session.isLoggedIn ? 'user' : 'guest']),
    );

  // Until a profile is known, crash reports name the device. Before the effects of the screens beneath, which put the
  // user's own details in its place.
  useLayoutEffect(() => setCrashUser({ deviceUniqueId: deviceUniqueId() }), [session.isLoggedIn]);

  const operations: Omit<AuthState, keyof typeof session> = {
    setTokens: (token, refreshToken, isLoggedIn) => {
      beginSession({ keepsPages: true });
      setItemToStorage(StorageKeyEnum.Token, token);
      setItemToStorage(StorageKeyEnum.RefreshToken, refreshToken);
      if (getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) !== true) {
        setItemToStorage(StorageKeyEnum.IsLoggedIn, true);
      }
      setSession(isLoggedIn, token, refreshToken);
      // The guest's hearts and campaigns would stay on the pages that are open.
      void renewAnswers({ isForSignIn: true });
    },
    setPhoneNumber: (phoneNumber, countryCode, countryShortCode, maxTrySeconds) => {
      dispatch({
        type: AuthReducerActionTypeEnum.PHONE_NUMBER,
        payload: { phoneNumber, countryCode, countryShortCode, maxTrySeconds },
      });
      setItemToStorage(StorageKeyEnum.PhoneNumber, phoneNumber);
    },
    logout: () => endSession({ hasEnded: false }),
    deleteUser,
    doubtAccount: (onDeleted) => (onDeletedAccount.current = onDeleted),
    resetApp: () => {
      queryClient.clear();
      void startSession();
    },
  };

  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    void startSession().finally(() => setOperationsUnderWay((count) => count - 1));
  });

  if (isBusy) return <Splash />;
  return <AuthContext value={{ ...session, ...operations }}>{children}</AuthContext>;
}
