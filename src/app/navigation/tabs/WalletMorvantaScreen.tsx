import { useEffect } from 'react';

import { navigationRef } from '#/services/navigation/navigationRef';

/** Leaves the wallet for the start route. */
export function WalletMorvantaScreen() {
  useEffect(() => navigationRef.resetRoot({ routes: [{ name: 'Split' }] }), []);
  return null;
}
