import { useState } from 'react';

import { useShortVeil } from '#/ui/Loading/veil';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { fetchSavedAddresses } from './data/myAddresses';

/**
 * For a page that acts on a saved address: reads them anew when it opens, since the user's other phone may have changed
 * one. Returns whether that is still under way.
 */
export function useFreshAddresses(): boolean {
  const [isWaiting, setIsWaiting] = useState(true);
  useShortVeil(isWaiting);
  useOnOpen(() => {
    void fetchSavedAddresses()
      .catch(() => undefined)
      .finally(() => setIsWaiting(false));
  });
  return isWaiting;
}
