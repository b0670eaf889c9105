import { useTranslate } from '#/i18n/translate';
import { Label } from '#/ui/Text/Text';
import { ToastComponent } from '#/ui/Toast/Toast';

import { isCovered } from '../rules/paymentChoice';
import { usePaymentMethod } from '../usePaymentMethod';
import { WalletCard, WalletLoyalt } from './BalanceRows';
import { CardRow } from './CardRow';

/** The wallet, and a card for the rest. */
export function Multiple() {
  const translate = useTranslate();
  const { remainingAmount, funds, payingBalances, veskoMoneyBalance } = usePaymentMethod();
  const amount = remainingAmount.toFixed(2).replace('.', ',');
  return (
    <>
      <Label>{translate('checkout.first.payment')}</Label>
      <WalletCard />
      <Label>{translate('checkout.second.payment')}</Label>
      <CardRow />
      {!isCovered(payingBalances, funds) && (
        <ToastComponent text={translate('checkout.from.your.card', { amount })} />
      )}
      {payingBalances.veskoMoneyChecked && Boolean(veskoMoneyBalance) && <WalletLoyalt />}
    </>
  );
}
