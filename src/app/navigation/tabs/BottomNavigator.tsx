import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';

import { currentMerchant } from '#/services/channel/merchant';
import { Header } from '#/ui/Header/Header';

import { TitlePage } from '../../screens/TitlePage/TitlePage';
import type { MainTabParamList } from '../routeParameters';
import { CustomTabBar } from './CustomTabBar';
import { WalletSplashScreen } from './WalletSplashScreen';

const Tabs = createBottomTabNavigator<MainTabParamList>();

/** The main tabs, once a channel is chosen. */
export function BottomNavigator() {
  const [channelAtStart] = useState(currentMerchant.read);

  return (
    <Tabs.Navigator
      tabBar={({ state, navigation }) => <CustomTabBar state={state} navigation={navigation} />}
      screenOptions={{ header: () => <Header /> }}
    >
      <Tabs.Screen
        name="Home"
        component={TitlePage}
        initialParams={{ label: 'home', focusedIcon: 'home_filled', unFocusedIcon: 'home_angle' }}
      />
      <Tabs.Screen
        name="Campaigns"
        component={TitlePage}
        initialParams={{
          label: 'campaigns',
          focusedIcon: 'ion_gift_filled',
          unFocusedIcon: 'ion_gift_outline',
          fromPage: channelAtStart,
        }}
      />
      <Tabs.Screen
        name="BasketTab"
        component={TitlePage}
        initialParams={{
          label: 'basket',
          focusedIcon: 'cart_5_filled',
          unFocusedIcon: 'cart_5',
        }}
      />
      <Tabs.Screen
        name="Orders"
        component={TitlePage}
        initialParams={{
          label: 'orders',
          focusedIcon: 'bill_list_filled',
          unFocusedIcon: 'bill_list',
        }}
      />
      <Tabs.Screen
        name="WalletSplash"
        component={WalletSplashScreen}
        options={{ headerShown: false }}
        initialParams={{
          label: 'veskopay',
          focusedIcon: 'veskopay',
          unFocusedIcon: 'veskopay_outline',
        }}
      />
    </Tabs.Navigator>
  );
}
