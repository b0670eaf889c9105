import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { hiddenFromRecording } from '#/platform/sessionRecording';
import { Header } from '#/ui/Header/Header';
import { colors } from '#/ui/theme/colors';
import { noteNewSight } from '#/ui/Touchable/strayTaps';

import { giveChannelBack } from './channelOfLink';
import { returnToRoute } from './returnToRoute';
import type { RouteName } from './routeParameters';
import { routeTable } from './routeTable';

const Stack = createNativeStackNavigator();

const privatePage = ({ children }: PropsWithChildren) => (
  <View style={styles.page} {...hiddenFromRecording}>
    {children}
  </View>
);

interface AppNavigatorProps {
  initialRouteName: RouteName;
}

/** The one stack of all full-screen routes. */
export function AppNavigator({ initialRouteName }: AppNavigatorProps) {
  const translate = useTranslate();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ header: () => <Header />, contentStyle: styles.white }}
      screenListeners={{ focus: noteNewSight, beforeRemove: giveChannelBack }}
      UNSTABLE_router={returnToRoute}
    >
      {Object.entries(routeTable).map(([name, { screen, title, params, options, isPrivate }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen}
          options={options}
          initialParams={{ ...(title && { title: translate(title) }), ...params }}
          layout={isPrivate === false ? undefined : privatePage}
        />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  white: { backgroundColor: colors['BW-white'] },
});
