import { createContext, useContext } from 'react';

/** Who uses the app: a guest, or a user who has signed in. */
export interface AuthSession {
  token?: string;
  /** Absent for guests. */
  refreshToken?: string;
  isLoggedIn: boolean;
  /** The number that is being signed in, or the one of the last sign-in. */
  phoneNumber?: string;
  countryCode?: string;
  countryShortCode?: string;
  /** How long a new one-time code has to wait. */
  maxTrySeconds?: number;
}

interface AuthOperations {
  /** Keeps the tokens of a sign-in. */
  setTokens: (token: string, refreshToken: string, isLoggedIn: boolean) => void;
  /** Keeps the phone details between the phone screen and the code screen. */
  setPhoneNumber: (
    phoneNumber: string,
    countryCode: string,
    countryShortCode: string,
    maxTrySeconds?: number,
  ) => void;
  logout: () => Promise<void>;
  /** Ends the session after the account was deleted. */
  deleteUser: () => Promise<void>;
  /**
   * Nobody knows yet whether the account is gone. If its session turns out to be over, it ends as after a deletion: without
   * a word. `onDeleted` is called first.
   */
  doubtAccount: (onDeleted: () => void) => void;
  /** Forgets everything that was fetched and starts again. */
  resetApp: () => void;
}

export type AuthState = Partial<AuthSession> & AuthOperations;

const nothing = () => undefined;

/** The session's provider stands in app/, where the splash and the sign-in calls are known. */
export const AuthContext = createContext<AuthState>({
  setTokens: nothing,
  setPhoneNumber: nothing,
  logout: async () => undefined,
  deleteUser: async () => undefined,
  doubtAccount: nothing,
  resetApp: nothing,
});

export const useAuthContext = () => useContext(AuthContext);
