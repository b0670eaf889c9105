import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useTranslate } from '#/i18n/translate';
import { Header } from '#/ui/Header/Header';

import { TitlePage } from '../../screens/TitlePage/TitlePage';
import type { WalletTabParamList } from '../routeParameters';
import { CustomTabBar } from './CustomTabBar';
import { WalletMorvantaScreen } from './WalletMorvantaScreen';

const Tabs = createBottomTabNavigator<WalletTabParamList>();

/** The wallet's own tabs. The last one leaves the wallet. */
export function WalletBottomNavigator() {
  const translate = useTranslate();

  return (
    <Tabs.Navigator
      tabBar={({ state, navigation }) => <CustomTabBar state={state} navigation={navigation} />}
      screenOptions={{ header: () => <Header /> }}
    >
      <Tabs.Screen
        name="WalletHome"
        component={TitlePage}
        initialParams={{
          label: 'wallet.bottomNavigation.home',
          focusedIcon: 'home_filled',
          unFocusedIcon: 'home_angle',
          title: translate('wallet.home.title'),
          isDefaultHeader: false,
        }}
      />
      <Tabs.Screen
        name="WalletCampaigns"
        component={TitlePage}
        initialParams={{
          label: 'wallet.bottomNavigation.campaigns',
          focusedIcon: 'ion_gift_filled',
          unFocusedIcon: 'ion_gift_outline',
          title: translate('wallet.campaigns.title'),
        }}
      />
      <Tabs.Screen
        name="WalletPayWithQr"
        component={TitlePage}
        initialParams={{
          label: 'walletPayWithQr',
          focusedIcon: 'qr_pay',
          unFocusedIcon: 'qr_pay',
          title: translate('wallet.qrcode.title'),
          isQrCodeScanner: true,
        }}
      />
      <Tabs.Screen
        name="WalletMyCards"
        component={TitlePage}
        initialParams={{
          label: 'wallet.bottomNavigation.MyCards',
          focusedIcon: 'wallet_card_filled',
          unFocusedIcon: 'wallet_card',
          title: translate('wallet.myCards.title'),
        }}
      />
      <Tabs.Screen
        name="WalletMorvanta"
        component={WalletMorvantaScreen}
        initialParams={{
          label: 'wallet.bottomNavigation.morvanta',
          focusedIcon: 'morvanta',
          unFocusedIcon: 'morvanta',
          title: translate('profile.title'),
        }}
      />
    </Tabs.Navigator>
  );
}
