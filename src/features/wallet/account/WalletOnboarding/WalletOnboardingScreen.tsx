import { setItemToStorage } from '#/services/storage/storage';
import { WALLET_ONBOARDING_SHOWN_KEY } from '#/services/storage/storageKeys';
import { useGoBack } from '#/ui/Header/useGoBack';
import { useScreen } from '#/ui/Screen/useScreen';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { openWalletAnew } from '../../enterWallet';
import { onboardingViewEvent } from '../onboardingEvents';
import { WalletOnboardingView } from './WalletOnboardingView';

/** Introduces the wallet, once. It counts as seen from the moment it shows. */
export function WalletOnboardingScreen() {
  const { params } = useScreen<'WalletOnboarding'>();
  // It has no header, and often nothing lies beneath: the phone's back key would close the app.
  useGoBack();
  useOnOpen(() => {
    onboardingViewEvent();
    setItemToStorage(WALLET_ONBOARDING_SHOWN_KEY, true);
  });
  return (
    <WalletOnboardingView closeWalletOnbarding={params.onCloseWalletOnbarding ?? openWalletAnew} />
  );
}
