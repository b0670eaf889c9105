import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Header } from '#/ui/Header/Header';
import { colors } from '#/ui/theme/colors';

import { CustomTabBar } from './CustomTabBar';
import type { TabEntry } from './tabTable';

const Tabs = createBottomTabNavigator();

interface TabNavigatorProps {
  tabs: Record<string, TabEntry>;
  /** Whether going back leads from any other tab to the first one. */
  leadsToFirst?: boolean;
}

/** A row of tabs as its table lists them. */
export function TabNavigator({ tabs, leadsToFirst = true }: TabNavigatorProps) {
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
      backBehavior={leadsToFirst ? 'firstRoute' : 'none'}
      tabBar={({ state, navigation }) => <CustomTabBar state={state} navigation={navigation} />}
      screenOptions={{ header: () => <Header />, sceneStyle: styles.white }}
    >
      {entries.map(({ name, screen, hasHeader = true, header, label, icons, params }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{ headerShown: hasHeader, ...(header && { header }) }}
          initialParams={{ label, focusedIcon: icons[0], unFocusedIcon: icons[1], ...params }}
        />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: colors['BW-white'] } });
