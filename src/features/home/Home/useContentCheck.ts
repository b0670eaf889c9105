import { useIsFocused } from '@react-navigation/native';

import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';
import { contentAvailable } from '#/services/query/appState';
import { useWhen } from '#/ui/Screen/useOnChange';

import { readHasContent } from '../data/homeContent';
import { useAreListsLoading } from '../useAreListsLoading';

interface HomePlace {
  merchant: Merchant;
  salesChannelId?: string;
  location?: Position;
}

/**
 * Finds out whether there is anything to show at the home's place, each time that its lists have loaded. They may do
 * so behind the page on which people choose another place.
 */
export function useContentCheck(home: HomePlace): void {
  const isInFront = useIsFocused();
  const isLoading = useAreListsLoading(isInFront);

  useWhen(isInFront && !isLoading, () => {
    const hasContent = readHasContent(home);
    if (hasContent !== undefined) contentAvailable.write(hasContent);
  });
}
