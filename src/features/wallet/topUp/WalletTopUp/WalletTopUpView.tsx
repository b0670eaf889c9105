import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Heading } from '#/ui/Text/Text';

import type { CardOption } from '../../rules/cardOptions';
import type { TopUpForm } from '../../rules/topUp';
import { Advantages } from './Advantages';
import { CardList, EmptyCardList } from './CardList';
import { TopUpAmount } from './TopUpAmount';

interface WalletTopUpViewProps {
  form: Form<TopUpForm>;
  cardOptions: CardOption[];
  onAddCard: (clickedItem: 'PaymentMethodSection' | 'BottomSheet') => void;
  /** One of the amounts on offer was pressed. */
  onSelectAmount: (index: number) => void;
}

export function WalletTopUpView({
  form,
  cardOptions,
  onAddCard,
  onSelectAmount,
}: WalletTopUpViewProps) {
  const t = useTranslate();
  const isEmpty = !(Number(form.values.amount) > 0);
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.topUp.topUpButton'),
        disabled: isEmpty || !form.isValid || form.isSubmitting,
        onPress: form.submit,
        isFinal: true,
      }}
    >
      <View style={styles.section}>
        <Heading>{t('wallet.topUp.paymentMethod')}</Heading>
        {cardOptions.length > 0 ? (
          <CardList
            options={cardOptions}
            form={form}
            selectedCardId={form.values.selectedCardId}
            onAddCard={() => onAddCard('BottomSheet')}
          />
        ) : (
          <EmptyCardList handleNavigateCardListScreen={() => onAddCard('PaymentMethodSection')} />
        )}
      </View>
      <TopUpAmount form={form} onSelectAmount={onSelectAmount} />
      <Advantages />
    </FormPage>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
