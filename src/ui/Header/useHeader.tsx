import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { Header } from './Header';
import type { HeaderParams } from './headerParams';

/**
 * Shapes the header from the state of the screen beneath it. What never changes stands with the route instead, as
 * its `params`.
 */
export function useHeader(header: HeaderParams): void {
  const navigation = useNavigation();
  const { params } = useRoute();

  useLayoutEffect(
    () => navigation.setOptions({ header: () => <Header {...params} {...header} /> }),
    [navigation, params, header],
  );
}
