import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { goBackButtonClickEvent } from '#/analytics/navigationEvents';
import { leaveApp, onBackKey } from '#/platform/backKey';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { Loading } from '../Loading/Loading';

/**
 * What going back means, from the phone's back key and from the icons in headers alike. The key runs it as
 * long as the component that calls this is mounted, also beneath other screens. A screen may have a way of its own.
 */
export function useGoBack(ownWay?: () => void): () => true {
  const navigation = useNavigation();
  const { name } = useRoute();
  const { isLoggedIn } = useAuthContext();

  const goBack = (): true => {
    if (CustomBottomSheet.getState()) {
      CustomBottomSheet.hide();
      return true;
    }
    if (ownWay) {
      ownWay();
      return true;
    }

    // The page that is left may take its channel along.
    const merchant = currentMerchant.read();
    if (!navigation.canGoBack()) {
      if (name === 'Split') leaveApp();
      else navigationRef.resetRoot({ routes: [{ name: 'Split' }] });
    } else if (name === 'Home') {
      // The first tab takes the whole tab navigator with it.
      navigation.dispatch(StackActions.pop());
    } else {
      navigation.goBack();
    }

    Loading.hide();
    goBackButtonClickEvent(merchant, isLoggedIn, name);
    return true;
  };

  // One registration per mount: a screen's own handler, installed later, is offered the key before this one.
  const onPress = useEffectEvent(goBack);
  useEffect(() => onBackKey(() => onPress()), []);

  return goBack;
}
