import { translate } from '#/i18n/translate';
import { openAbove } from '#/services/navigation/navigationRef';

import { openWalletAnew } from '../enterWallet';

/** Nobody knows whether the money has moved: this promises nothing, and leads to the balance. */
export const showUnknownResult = (): void =>
  void openAbove('WalletResult', {
    title: translate('wallet.intra.result.title'),
    type: 'error',
    icon: 'danger_circle',
    resultTitle: translate('BE.unExpectedError'),
    resultText: translate('wallet.topUp.paymentSuccessDescription'),
    buttonText: translate('wallet.intra.finalize.goToWallet'),
    onButtonPress: openWalletAnew,
  });
