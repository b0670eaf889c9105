import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Heading } from '#/ui/Text/Text';

import { AmountField } from '../../AmountField';
import { PaymentItem } from '../../cards/PaymentItem/PaymentItem';
import type { InstructionForm } from '../../rules/automaticInstruction';

interface WalletCreateAutomaticInstructionViewProps {
  form: Form<InstructionForm>;
  /** Absent while no card is chosen. */
  cardName?: string;
  /** Nobody can load a wallet without its number. */
  isWalletKnown: boolean;
  onChooseCard: () => void;
}

export function WalletCreateAutomaticInstructionView({
  form,
  cardName,
  isWalletKnown,
  onChooseCard,
}: WalletCreateAutomaticInstructionViewProps) {
  const t = useTranslate();
  const { values, errors, set } = form;
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.createAutomaticInstruction.createInstruction'),
        disabled: !cardName || !isWalletKnown || !form.isValid || form.isSubmitting,
        onPress: form.submit,
        isFinal: true,
      }}
    >
      <Section title={t('wallet.createAutomaticInstruction.paymentMethod')}>
        <PaymentItem
          isRadioSelect={false}
          text={cardName ?? t('wallet.createAutomaticInstruction.selectPaymentMethod')}
          selectIcon={cardName ? 'chevron_down' : 'add_circle'}
          onPress={onChooseCard}
        />
      </Section>
      <Section title={t('wallet.createAutomaticInstruction.minimumAmount')}>
        <AmountField
          label={t('wallet.createAutomaticInstruction.setAmount')}
          value={values.minAmount}
          error={errors.minAmount}
          onChange={(minAmount) => set({ minAmount })}
        />
      </Section>
      <Section title={t('wallet.createAutomaticInstruction.topUpAmount')}>
        <AmountField
          label={t('wallet.createAutomaticInstruction.setAmount')}
          value={values.topUpAmount}
          error={errors.topUpAmount}
          onChange={(topUpAmount) => set({ topUpAmount })}
        />
      </Section>
    </FormPage>
  );
}

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 16 } });
