import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslate } from '#/i18n/translate';
import { Header } from '#/ui/Header/Header';

import { TitlePage } from '../screens/TitlePage/TitlePage';
import { returnToRoute } from './returnToRoute';
import type { RouteName } from './routeParameters';
import { routeTable } from './routeTable';

const Stack = createNativeStackNavigator();

interface AppNavigatorProps {
  initialRouteName: RouteName;
}

/** The one stack of all full-screen routes. */
export function AppNavigator({ initialRouteName }: AppNavigatorProps) {
  const translate = useTranslate();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ header: () => <Header /> }}
      UNSTABLE_router={returnToRoute}
    >
      {Object.entries(routeTable).map(([name, { screen = TitlePage, title, params, options }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen}
          options={options}
          initialParams={{ ...(title && { title: translate(title) }), ...params }}
        />
      ))}
    </Stack.Navigator>
  );
}
