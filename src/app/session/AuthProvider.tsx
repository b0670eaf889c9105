import { isAxiosError } from 'axios';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';

import { fullstoryErrorLog } from '#/analytics/fullstory';
import { insiderLogout } from '#/analytics/insider';
import {
  logoutMutation,
  usePublicTokenMutation,
  useRefreshTokenMutation,
} from '#/features/auth/data/session';
import { type TextKey, translate } from '#/i18n/translate';
import { onReturnToApp } from '#/platform/appActivity';
import { setCrashUser } from '#/platform/crashReports';
import { readPushToken } from '#/platform/pushMessages';
import { ResponseStatusEnum } from '#/services/endpoints/endpoints';
import { queryClient } from '#/services/query/queryClient';
import { renewAnswers } from '#/services/query/renewAnswers';
import { describeError } from '#/services/secrets';
import { AuthContext, type AuthState } from '#/services/session/auth.context';
import { isRefused, onRefusal } from '#/services/session/refusedToken';
import {
  getBooleanItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Splash } from '#/ui/Splash/Splash';
import { showToast } from '#/ui/Toast/showToast';

import { AuthReducerActionTypeEnum } from './authReducer';
import { useAuthReducer } from './useAuthReducer';

const PUBLIC_TOKEN_FAILED = 'mutatePublicTokenMutation error: ';
const REFRESH_FAILED = 'mutateRefreshTokenMutation error: ';
const RENEWAL_FAILED = 'renewal of ended tokens error: ';
const LOGOUT_FAILED = 'logout mutatePublicTokenMutation error: ';
const DELETION_FAILED = 'deleteUser mutatePublicTokenMutation error: ';

/**
 * Owns who uses the app. While a token is fetched or a session ends, the splash stands in place of
 * everything beneath, and all of it mounts afresh afterwards.
 */
export function AuthProvider({ children }: PropsWithChildren) {
  const [isBusy, setIsBusy] = useState(true);
  const [session, dispatch] = useAuthReducer();
  const { mutateAsync: requestPublicToken } = usePublicTokenMutation();
  const { mutateAsync: refreshTokens } = useRefreshTokenMutation();

  const setSession = (isLoggedIn: boolean, token?: string, refreshToken?: string) =>
    dispatch({
      type: AuthReducerActionTypeEnum.TOKEN,
      payload: { token, refreshToken, isLoggedIn },
    });

  /** Runs an operation behind the splash. A failure is written to the recording under its label. */
  async function behindSplash(failureLabel: string, operation: () => Promise<void>) {
    setIsBusy(true);
    await operation()
      .catch((error) => fullstoryErrorLog(failureLabel + describeError(error)))
      .finally(() => setIsBusy(false));
  }

  // Behind the splash nobody would see it, and the page afterwards looks as if nothing had happened.
  const wordAfterSplash = useRef<TextKey>(undefined);
  useEffect(() => {
    if (isBusy || !wordAfterSplash.current) return;
    showToast({ type: 'error', text: translate(wordAfterSplash.current) });
    wordAfterSplash.current = undefined;
  }, [isBusy]);

  const endSession = (farewell?: TextKey) =>
    behindSplash(LOGOUT_FAILED, async () => {
      wordAfterSplash.current = 'BE.unExpectedError';
      await logoutMutation().catch((error) => {
        // The session had ended before: the user is signed out all the same.
        if (!isUnauthorised(error)) throw error;
      });
      await becomeGuest(LOGOUT_FAILED);
      wordAfterSplash.current = farewell;
    });

  const deleteUser = () => behindSplash(DELETION_FAILED, () => becomeGuest(DELETION_FAILED));

  /**
   * Forgets the user. Once the tokens are gone nothing may keep the rest from happening: without a public
   * token the app goes on as a guest without one.
   */
  async function becomeGuest(failureLabel: string) {
    if (getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) === true) {
      setItemToStorage(StorageKeyEnum.IsLoggedIn, false);
    }
    removeItemFromStorage(StorageKeyEnum.Token);
    removeItemFromStorage(StorageKeyEnum.RefreshToken);
    const token = await requestPublicToken().then(
      ({ data }) => data.token,
      (error) => void fullstoryErrorLog(failureLabel + describeError(error)),
    );
    insiderLogout();
    queryClient.clear();
    setCrashUser(null);
    setSession(false, token);
  }

  const startSession = () =>
    behindSplash(session.isLoggedIn ? REFRESH_FAILED : PUBLIC_TOKEN_FAILED, renewTokens);

  const renewTokens = () => (session.isLoggedIn ? renewAsUser() : renewAsGuest());

  async function renewAsGuest() {
    // On iPhones they outlive the app: without the new one they would open the last user's account.
    removeItemFromStorage(StorageKeyEnum.Token);
    removeItemFromStorage(StorageKeyEnum.RefreshToken);
    const { data } = await requestPublicToken();
    setSession(false, data.token);
  }

  async function renewAsUser() {
    const firebaseToken = await readPushToken().catch(() => '');
    try {
      const { data } = await refreshTokens({ firebaseToken });
      setSession(true, data.token, data.refreshToken);
    } catch (error) {
      if (!isUnauthorised(error)) throw error;
      fullstoryErrorLog(REFRESH_FAILED + describeError(error));
      await endSession('checkout.error.invalid.user');
    }
  }

  /**
   * Tokens that ended while the app ran are renewed behind the page, so that the next press works. Once each time
   * people have the app in front: what is refused after that, they may not do.
   */
  const isRenewed = useRef(false);
  const renewEnded = useEffectEvent(async () => {
    if (isBusy || isRenewed.current || !isRefused()) return;
    isRenewed.current = true;
    await renewTokens();
    await queryClient.invalidateQueries({ predicate: ({ state }) => state.status === 'error' });
  });
  useEffect(() => {
    const renew = () =>
      void renewEnded().catch((error) => fullstoryErrorLog(RENEWAL_FAILED + describeError(error)));
    const stopListening = onRefusal(renew);
    const stopWatching = onReturnToApp(() => {
      isRenewed.current = false;
      renew();
    });
    return () => {
      stopListening();
      stopWatching();
    };
  }, []);

  const operations: Omit<AuthState, keyof typeof session> = {
    setTokens: (token, refreshToken, isLoggedIn) => {
      setItemToStorage(StorageKeyEnum.Token, token);
      setItemToStorage(StorageKeyEnum.RefreshToken, refreshToken);
      if (getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) !== true) {
        setItemToStorage(StorageKeyEnum.IsLoggedIn, true);
      }
      setSession(isLoggedIn, token, refreshToken);
      // The guest's hearts and campaigns would stay on the pages that are open.
      void renewAnswers();
    },
    setPhoneNumber: (phoneNumber, countryCode, countryShortCode, maxTrySeconds) => {
      dispatch({
        type: AuthReducerActionTypeEnum.PHONE_NUMBER,
        payload: { phoneNumber, countryCode, countryShortCode, maxTrySeconds },
      });
      setItemToStorage(StorageKeyEnum.PhoneNumber, phoneNumber);
    },
    logout: () => endSession(),
    deleteUser,
    resetApp: () => {
      queryClient.clear();
      void startSession();
    },
  };

  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    void startSession();
  });

  if (isBusy) return <Splash />;
  return <AuthContext value={{ ...session, ...operations }}>{children}</AuthContext>;
}

const isUnauthorised = (error: unknown) =>
  isAxiosError(error) && error.response?.status === ResponseStatusEnum.Error401;
