import { navigationRef } from '#/services/navigation/navigationRef';
import { getBooleanItemFromStorage } from '#/services/storage/storage';
import { WALLET_ONBOARDING_SHOWN_KEY } from '#/services/storage/storageKeys';

/** Leaves nothing beneath: nobody may come back to a form whose money has moved. */
export const openWalletAnew = (): void =>
  navigationRef.resetRoot({ routes: [{ name: 'WalletMainTab' }] });

/** Hands over to the wallet's own navigator, which takes the place of everything in the stack. */
export function enterWallet(): void {
  const wasOnboarded = getBooleanItemFromStorage(WALLET_ONBOARDING_SHOWN_KEY) === true;
  navigationRef.resetRoot({
    routes: [{ name: wasOnboarded ? 'WalletMainTab' : 'WalletOnboarding' }],
  });
}
