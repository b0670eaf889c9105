import { translate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { removeItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { showBackEndToast } from '#/ui/Toast/backEndToast';

import { type ExternalLoginInfo, useCheckExternalLoginMutation } from '../data/externalLogin';
import { leaveSignIn, markSignIn, startAnew } from '../leaveSignIn';

/**
 * Signs somebody in whom a provider has recognised, where an account is linked to them. Everybody else is asked for
 * a telephone number first.
 */
export function useProviderSignIn(onUnknown: (info: ExternalLoginInfo) => void) {
  const { navigation, params } = useScreen<'Signup'>();
  const { isBasket = false, isWallet = false, page } = params;
  const { setTokens, setPhoneNumber } = useAuthContext();
  const { mutateAsync: check } = useCheckExternalLoginMutation();

  const signIn = async (info: ExternalLoginInfo) => {
    const isLast = markSignIn();
    const { data } = await check(info);
    if (!isLast()) return;
    if (data?.isLogin && data.token) {
      // They belong to whoever was signed in before. The profile brings the new ones.
      removeItemFromStorage(StorageKeyEnum.UserId);
      setPhoneNumber('', '', '');
      setTokens(data.token.token, data.token.refreshToken, true);
      if (navigation.isFocused()) startAnew(page);
      else leaveSignIn();
      return;
    }
    if (!navigation.isFocused()) return;
    onUnknown(info);
    const next = { isBasket, isWallet, page };
    navigation.navigate('SignupExternal', { ...next, externalLoginInfo: info });
  };

  return (info: ExternalLoginInfo): void =>
    void behindVeil(() => signIn(info)).catch((error) =>
      showBackEndToast(error, { text: translate('signup.unExpectedError') }),
    );
}
