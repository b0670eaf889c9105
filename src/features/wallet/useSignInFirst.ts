import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParamList } from '#/app/navigation/routeParameters';
import { useAuthContext } from '#/services/session/auth.context';
import { useWhen } from '#/ui/Screen/useOnChange';

/**
 * Links lead guests to pages that only users can use: signing in takes the page's place, and leads back to it. Gives
 * whether somebody is.
 */
export function useSignInFirst(): boolean {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParamList>>();
  const { name, params } = useRoute();
  const { isLoggedIn = false } = useAuthContext();
  useWhen(!isLoggedIn, () =>
    navigation.replace('Signup', { isDefaultHeader: false, page: { name, params } }),
  );
  return isLoggedIn;
}
