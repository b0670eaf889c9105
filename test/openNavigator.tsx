import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react';

import { AppNavigator } from '#/app/navigation/AppNavigator';
import { linking } from '#/app/navigation/linking';
import { navigateByDeeplink } from '#/app/navigation/navigateByDeeplink';
import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import { navigationRef } from '#/services/navigation/navigationRef';
import { AuthContext, useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Loading } from '#/ui/Loading/Loading';
import { Popup } from '#/ui/Popup/Popup';
import { ThemeProvider } from '#/ui/theme/ThemeProvider';
import { Toast } from '#/ui/Toast/Toast';

import { KIZILAY } from './places';
import { renderWithApp } from './render';

interface Start {
  isLoggedIn?: boolean;
  /** What lies in the stack, the lowest route first. */
  routes?: { name: string; params?: object }[];
}

/** The app's navigator with its screens, headers and tabs, without the gates of the start. */
export async function openNavigator({ isLoggedIn = false, routes }: Start = {}): Promise<void> {
  const Session = () => {
    const session = useAuthContext();
    return (
      <AuthContext value={{ ...session, isLoggedIn }}>
        <Navigator routes={routes} />
      </AuthContext>
    );
  };
  renderWithApp(<Session />);
  await screensLoaded();
}

export const Navigator = ({ routes }: Pick<Start, 'routes'>) => (
  <ThemeProvider>
    <NavigationContainer
      ref={navigationRef}
      linking={linking()}
      initialState={routes && { routes }}
    >
      <AppNavigator initialRouteName="Split" />
    </NavigationContainer>
    <Toast position="top" />
    <CustomBottomSheet />
    <Popup />
    <Loading />
  </ThemeProvider>
);

/** Screens load when they are first opened. */
export const screensLoaded = () => act(() => new Promise((resolve) => setTimeout(resolve)));

/** The routes in the stack, the lowest first: "Split Basket". */
export const stack = (): string =>
  (navigationRef.getRootState()?.routes ?? []).map(({ name }) => name).join(' ');

/** Opens a route as code outside the screens does. */
export async function goTo<Name extends RouteName>(
  name: Name,
  params?: RootStackParamList[Name],
): Promise<void> {
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
  await screensLoaded();
}

/** Follows a link to a path of the app as somebody does whose place is known. */
export async function followLink(path: string, isLoggedIn = false): Promise<void> {
  const deeplinkUrl = `morvanta://${path}`;
  await act(() =>
    navigateByDeeplink({
      deeplinkUrl,
      location: KIZILAY,
      isLoggedIn,
      isLocationPermissionGranted: true,
    }),
  );
  await screensLoaded();
}
