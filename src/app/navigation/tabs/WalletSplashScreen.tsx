import { useFocusEffect } from '@react-navigation/native';

import { enterWallet } from '#/features/wallet/enterWallet';

/** The tab that leads out of the tabs. */
export function WalletSplashScreen() {
  useFocusEffect(enterWallet);
  return null;
}
