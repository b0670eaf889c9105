import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Body } from '#/ui/Text/Text';

import { AmountField } from '../../AmountField';
import { CurrentBalance, explainBalance } from '../CurrentBalance';
import { withoutZero } from '../../rules/amount';

const CURRENCY = 'TL';

interface WalletRequestMoneyViewProps {
  form: Form<{ amount: string }>;
  /** No number while the limits are unknown. */
  walletLimit: number;
}

export function WalletRequestMoneyView({
  form: { values, errors, isValid, set, submit },
  walletLimit,
}: WalletRequestMoneyViewProps) {
  const t = useTranslate();
  const hasAmount = Number(values.amount) > 0;
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('common.continue'),
        disabled: !hasAmount || !isValid,
        onPress: submit,
      }}
    >
      {!Number.isNaN(walletLimit) && (
        <CurrentBalance
          text={t('wallet.current.balance', { amount: formatAndAddCurrency(walletLimit) })}
          onPressInfo={explainBalance(
            'info_circle',
            'wallet.request.money.question',
            'wallet.request.money.text',
          )}
        />
      )}
      <AmountField
        label={t('wallet.request.enterAmount')}
        placeholder={t('wallet.request.enterAmount')}
        isRequired
        hideClearIcon={false}
        clean={withoutZero}
        value={values.amount}
        error={errors.amount}
        onChange={(amount) => set({ amount })}
        rightIcon={hasAmount ? () => <Body>{CURRENCY}</Body> : undefined}
      />
    </FormPage>
  );
}
