import { type GenericNavigation, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useIsConnected } from '#/platform/connection';

import { NetworkCheckView } from './NetworkCheckView';

/** Stands over the screen in use while there is no connection, and leaves by itself. */
export function NetworkCheckScreen() {
  const navigation = useNavigation();
  const isConnected = useIsConnected();

  useEffect(() => {
    navigation.setParams({ isBack: false, isLogo: true });
  }, [navigation]);

  useEffect(() => {
    if (isConnected) close(navigation);
  }, [isConnected, navigation]);

  return <NetworkCheckView onPressAgain={() => isConnected && close(navigation)} />;
}

/** The target makes it this screen that goes, whatever lies over it by now. */
const close = (navigation: GenericNavigation<ReactNavigation.RootParamList>) =>
  navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
