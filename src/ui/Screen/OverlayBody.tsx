import {
  NavigationContainerRefContext,
  NavigationRouteContext,
  StackActions,
} from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';

import { navigationRef } from '#/services/navigation/navigationRef';

import { Boundary } from './Boundary';

type Arguments<Action extends (...given: never[]) => unknown> = Parameters<Action>;

/** All that screens can do with theirs. */
const navigation = {
  ...navigationRef,
  isFocused: () => true,
  push: (...to: Arguments<typeof StackActions.push>) =>
    navigationRef.dispatch(StackActions.push(...to)),
  replace: (...to: Arguments<typeof StackActions.replace>) =>
    navigationRef.dispatch(StackActions.replace(...to)),
  pop: (count?: number) => navigationRef.dispatch(StackActions.pop(count)),
  popToTop: () => navigationRef.dispatch(StackActions.popToTop()),
};

type OverlayBodyProps = Pick<ComponentProps<typeof Boundary>, 'children' | 'fallback'>;

/**
 * What a sheet or a popup shows. It stands outside the navigator, yet may use the hooks of the page that lies
 * beneath. A fault in it leaves the rest of the app alone.
 */
export function OverlayBody({ children, fallback }: OverlayBodyProps) {
  const [route] = useState(() =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined,
  );
  return (
    <NavigationContainerRefContext value={navigation}>
      <NavigationRouteContext value={route}>
        <Boundary isSmall fallback={fallback}>
          {children}
        </Boundary>
      </NavigationRouteContext>
    </NavigationContainerRefContext>
  );
}
