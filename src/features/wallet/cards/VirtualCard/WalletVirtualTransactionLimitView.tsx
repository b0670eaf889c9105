import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

import { AmountField } from '../../AmountField';
import type { CardDetailForm } from '../../rules/virtualCard';

interface WalletVirtualTransactionLimitViewProps {
  limitForm: Form<{ maxAmount: string }>;
  /** What the card may be allowed at most, in lira. */
  walletAccountLimit: number;
  cardDetailForm: CardDetailForm;
}

export function WalletVirtualTransactionLimitView({
  limitForm,
  walletAccountLimit,
  cardDetailForm,
}: WalletVirtualTransactionLimitViewProps) {
  const t = useTranslate();
  const { values, errors, isValid, isSubmitting, set, submit } = limitForm;
  const isSame = Number(values.maxAmount) === cardDetailForm.maxAmount;
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('common.approve'),
        disabled: isSame || !isValid || isSubmitting,
        onPress: submit,
      }}
    >
      <View style={styles.info}>
        <Body color="BW-jet">
          {t('wallet.virtualCard.transactionLimit.monthlyLimit')}
          {formatAndAddCurrency(walletAccountLimit)}
        </Body>
      </View>
      <View style={styles.section}>
        <Heading>{t('wallet.virtualCard.transactionLimit.title')}</Heading>
        <Body>{t('wallet.virtualCard.transactionLimit.description')}</Body>
      </View>
      <AmountField
        value={values.maxAmount}
        error={errors.maxAmount}
        onChange={(maxAmount) => set({ maxAmount })}
        label={t('wallet.virtualCard.transactionLimit.placeholder')}
        isRequired
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  info: { ...frame, padding: 16, borderColor: colors['BW-disable'] },
  section: { gap: 8 },
});
