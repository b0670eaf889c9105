import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { Header } from '#/ui/Header/Header';

import { TitlePage } from '../../screens/TitlePage/TitlePage';
import { CustomTabBar } from './CustomTabBar';
import type { TabEntry } from './tabTable';

const Tabs = createBottomTabNavigator();

/** A row of tabs as its table lists them. */
export function TabNavigator({ tabs }: { tabs: Record<string, TabEntry> }) {
  const translate = useTranslate();
  // What a tab starts with is settled when the row opens.
  const [entries] = useState(() =>
    Object.entries(tabs).map(([name, { params, title, ...entry }]) => ({
      ...entry,
      name,
      params: { ...(title && { title: translate(title) }), ...params?.() },
    })),
  );

  return (
    <Tabs.Navigator
      tabBar={({ state, navigation }) => <CustomTabBar state={state} navigation={navigation} />}
      screenOptions={{ header: () => <Header /> }}
    >
      {entries.map(
        ({ name, screen = TitlePage, hasHeader = true, header, label, icons, params }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={screen}
            options={{ headerShown: hasHeader, ...(header && { header }) }}
            initialParams={{ label, focusedIcon: icons[0], unFocusedIcon: icons[1], ...params }}
          />
        ),
      )}
    </Tabs.Navigator>
  );
}
