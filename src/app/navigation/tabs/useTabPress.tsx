import { bottomBarItemClickEvent, clickBottomBarEvent } from '#/analytics/navigationEvents';
import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { lacksWallet, type UserProfile, useProfileQuery } from '#/features/auth/data/profile';
import { offerWallet } from '#/features/walletActivation/offerWallet';
import { currentMerchant } from '#/services/channel/merchant';
import type { ApiResponse } from '#/services/http/apiResponse';
import { queryClient } from '#/services/query/queryClient';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { isTab, type TabBarProps } from './tabBarProps';

/**
 * What a press on a tab does. The rules for guests and for people without a wallet go by the tab's position,
 * in the wallet's bar too.
 */
export function useTabPress({ state, navigation }: TabBarProps): (index: number) => void {
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn);

  function report(index: number) {
    const params = state.routes[index]?.params;
    const label = isTab(params) ? params.label : '';
    if (state.routeNames.includes('WalletHome')) {
      const page = state.routes[state.index]?.name ?? 'WalletHome';
      clickBottomBarEvent({ page, clickedItem: label });
    } else {
      bottomBarItemClickEvent(currentMerchant.read(), state.index, label, isLoggedIn);
    }
  }

  return (index) => {
    const route = state.routes[index];
    if (!route) return;
    const open = () => navigation.navigate(route.name, route.params);
    const signUp = (params?: object) =>
      navigation.navigate('Signup', { ...params, isDefaultHeader: false });

    report(index);

    // Guests come to the wallet's bar by a link to its campaigns.
    const isForUsers = ['WalletHome', 'WalletPayWithQr'].includes(route.name);
    if (isForUsers && !isLoggedIn) return signUp({ isWallet: true });
    if (index === 3 && !isLoggedIn) return signUp();
    if (index === 4 && !isLoggedIn) return signUp({ isWallet: true });
    if (index === 4 && lacksWallet(profile)) return offerWalletFirst(open);
    if (index === state.index) {
      if (index === 0) navigation.navigate('Split');
      return;
    }
    if (route.name !== 'BasketTab') return open();
    // The basket opens over the tabs.
    if (isLoggedIn) return navigation.navigate('Basket', route.params);
    return signUp({ isBasket: true });
  };
}

/** Goes on to the tab if the user has a wallet by the time the sheet closes. */
function offerWalletFirst(open: () => void) {
  offerWallet({
    onClose: () => {
      CustomBottomSheet.hide();
      const profile = queryClient.getQueryData<ApiResponse<UserProfile>>(
        authKeyFactory.getProfile(),
      );
      if (profile?.data?.isWallet) open();
    },
  });
}
