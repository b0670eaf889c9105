import type { AuthSession } from '#/services/session/auth.context';

export const AuthReducerActionTypeEnum = {
  USER: 'USER',
  TOKEN: 'TOKEN',
  PHONE_NUMBER: 'PHONE_NUMBER',
  LOGOUT: 'LOGOUT',
} as const;

type TokenPayload = Pick<AuthSession, 'token' | 'refreshToken' | 'isLoggedIn'>;
type PhonePayload = Pick<
  AuthSession,
  'phoneNumber' | 'countryCode' | 'countryShortCode' | 'maxTrySeconds'
>;

type AuthAction =
  | { type: typeof AuthReducerActionTypeEnum.TOKEN; payload: TokenPayload }
  | { type: typeof AuthReducerActionTypeEnum.PHONE_NUMBER; payload: PhonePayload }
  | { type: typeof AuthReducerActionTypeEnum.LOGOUT }
  | { type: typeof AuthReducerActionTypeEnum.USER };

export function authReducer(state: AuthSession, action: AuthAction): AuthSession {
  switch (action.type) {
    case AuthReducerActionTypeEnum.TOKEN: {
      const { token, refreshToken, isLoggedIn } = action.payload;
      return { ...state, token, refreshToken, isLoggedIn };
    }
    case AuthReducerActionTypeEnum.PHONE_NUMBER:
      return { ...state, ...action.payload };
    case AuthReducerActionTypeEnum.LOGOUT:
      return { isLoggedIn: false };
    default:
      return state;
  }
}
