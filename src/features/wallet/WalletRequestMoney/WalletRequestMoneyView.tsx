import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Button } from '#/ui/Button/Button';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Input } from '#/ui/Input/Input';
import { CustomText } from '#/ui/Text/Text';

import { CurrentBalance, explainBalance } from '../CurrentBalance/CurrentBalance';
import { amountText, withoutZero } from '../rules/amount';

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
      footer={
        <Button
          size="large"
          color="primary"
          text={t('common.continue')}
          disabled={!hasAmount || !isValid}
          onPress={submit}
        />
      }
    >
      <CurrentBalance
        text={t('wallet.current.balance', { amount: formatAndAddCurrency(walletLimit) })}
        onPressInfo={() =>
          explainBalance(
            'info_circle',
            'wallet.request.money.question',
            'wallet.request.money.text',
          )
        }
      />
      <Input
        label={t('wallet.request.enterAmount')}
        placeholder={t('wallet.request.enterAmount')}
        isRequired
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={6}
        showMaxLength={false}
        clean={withoutZero}
        value={amountText(values.amount)}
        onChangeText={(amount) => set({ amount })}
        isError={errors.amount !== undefined}
        helpText={errors.amount}
        rightIcon={
          hasAmount
            ? () => (
                <CustomText typography="Subtitle1" color="BW-stone">
                  {CURRENCY}
                </CustomText>
              )
            : undefined
        }
      />
    </FormPage>
  );
}
