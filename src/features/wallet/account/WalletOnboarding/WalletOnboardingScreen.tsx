import { useEffect } from 'react';

import { setItemToStorage } from '#/services/storage/storage';
import { WALLET_ONBOARDING_SHOWN_KEY } from '#/services/storage/storageKeys';
import { useScreen } from '#/ui/Screen/useScreen';

import { openWalletAnew } from '../../enterWallet';
import { onboardingViewEvent } from '../onboardingEvents';
import { WalletOnboardingView } from './WalletOnboardingView';

/** Introduces the wallet, once. It counts as seen from the moment it shows. */
export function WalletOnboardingScreen() {
  const { params } = useScreen<'WalletOnboarding'>();
  useEffect(() => {
    onboardingViewEvent();
    setItemToStorage(WALLET_ONBOARDING_SHOWN_KEY, true);
  }, []);
  return (
    <WalletOnboardingView closeWalletOnbarding={params.onCloseWalletOnbarding ?? openWalletAnew} />
  );
}
