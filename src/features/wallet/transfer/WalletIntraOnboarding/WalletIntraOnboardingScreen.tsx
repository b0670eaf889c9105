import { useScreen } from '#/ui/Screen/useScreen';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { contactInfoContinueEvent, contactInfoViewEvent } from '../transferEvents';
import { WalletIntraOnboardingView } from './WalletIntraOnboardingView';

/** Says once why the app would like to see the contacts. */
export function WalletIntraOnboardingScreen() {
  const { navigation } = useScreen<'WalletIntraOnboarding'>();
  useOnOpen(() => contactInfoViewEvent());
  return (
    <WalletIntraOnboardingView
      handlePressContinue={() => {
        contactInfoContinueEvent();
        navigation.replace('WalletIntraContact');
      }}
    />
  );
}
