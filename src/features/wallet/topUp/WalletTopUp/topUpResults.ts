import { translate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { navigationRef } from '#/services/navigation/navigationRef';

import { openWalletAnew } from '../../enterWallet';
import { goHomepageClickEvent } from '../fundingEvents';
import type { WalletRoutes } from '../../routes';

type Result = WalletRoutes['WalletResult'] & { title: string };

const title = translate('wallet.topUp.paymentMethod');

const toWallet = {
  buttonText: translate('wallet.topUp.goBackToWallet'),
  onButtonPress: openWalletAnew,
};

export const loadedResult = (
  topUp: Pick<Result, 'isSelectedCard' | 'selectedAmountIndex'> & { amount: number },
): Result => ({
  title,
  type: 'success',
  icon: 'check_round',
  resultTitle: translate('wallet.topUp.paymentSuccess', {
    amount: formatAndAddCurrency(topUp.amount),
  }),
  resultText: translate('wallet.topUp.paymentSuccessDescription'),
  ...toWallet,
  isTopUpSuccess: true,
  ...topUp,
});

export const refusedResult = (reason?: string): Result => ({
  title,
  type: 'error',
  icon: 'danger_circle',
  resultTitle: translate('wallet.topUp.paymentFailed'),
  resultText: reason || translate('wallet.topUp.paymentFailed'),
  buttonText: translate('wallet.topUp.goBack'),
  onButtonPress: () => navigationRef.goBack(),
  secondaryButtonText: translate('wallet.topUp.goToHomePage'),
  onSecondaryButtonPress: () => {
    goHomepageClickEvent({ page: 'WalletResult' });
    navigationRef.navigate('WalletMainTab', { screen: 'WalletHome' });
  },
  hasInfo: true,
});
