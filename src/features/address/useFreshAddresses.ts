import { useState } from 'react';

import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { fetchSavedAddresses } from './data/myAddresses';

/** People wait no longer for it, in milliseconds. */
const PATIENCE = 4000;

/**
 * For a page that acts on a saved address: reads them anew when it opens, since the user's other phone may have changed
 * one. Returns whether people have to wait for that.
 */
export function useFreshAddresses(): boolean {
  const [isWaiting, setIsWaiting] = useState(true);
  useOnOpen(() => {
    void fetchSavedAddresses(PATIENCE)
      .catch(() => undefined)
      .finally(() => setIsWaiting(false));
  });
  return isWaiting;
}
