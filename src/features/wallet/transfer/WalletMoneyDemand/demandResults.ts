import { translate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';

import { openWalletAnew } from '../../enterWallet';
import type { WalletRoutes } from '../../routes';

type Result = WalletRoutes['WalletResult'] & { title: string };

const toWallet = { buttonText: translate('common.ok'), onButtonPress: openWalletAnew };

export const paidResult = (asked: WalletRoutes['WalletMoneyDemand']): Result => ({
  type: 'success',
  icon: 'check_round',
  title: translate('wallet.demand.trasaction.money.happen'),
  resultTitle: translate('wallet.demand.trasaction.money.happen.title'),
  sentAmount: formatAndAddCurrency(asked.amount),
  resultText: translate('wallet.demand.trasaction.money.happen.text', { phone: asked.phoneNumber }),
  ...toWallet,
});

const notPaid = {
  type: 'error',
  icon: 'close_circle',
  title: translate('wallet.demand.transaction.not.happen'),
} as const;

export const refusedResult = (reason?: string): Result => ({
  ...notPaid,
  resultTitle: translate('wallet.demand.transaction.money.not.happen.title'),
  resultText: reason || translate('wallet.demand.transaction.money.not.happen.text'),
  ...toWallet,
  buttonText: translate('wallet.demand.transaction.money.not.happen.button'),
});

/** The back end lets only people send money whom it knows. */
export const unverifiedResult = (): Result => ({
  ...notPaid,
  resultTitle: translate('wallet.demand.verify.not.title'),
  resultText: translate('wallet.demand.verify.not.text'),
  ...toWallet,
});
