import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Button } from '#/ui/Button/Button';
import type { Form } from '#/ui/Form/useForm';
import { Heading } from '#/ui/Text/Text';

import {
  paymentMethodClickEvent,
  registeredCardBottomSheetEvent,
  registeredCardChangedEvent,
} from '../fundingEvents';
import { PaymentItem } from '../../cards/PaymentItem/PaymentItem';
import type { CardOption } from '../../rules/cardOptions';
import type { TopUpForm } from '../../rules/topUp';

const PAGE = 'WalletTopUp';

interface CardListProps {
  options: CardOption[];
  form: Form<TopUpForm>;
  selectedCardId: string;
  onAddCard: () => void;
}

/** The chosen card. A press shows the others. */
export function CardList({ options, form, selectedCardId, onAddCard }: CardListProps) {
  const t = useTranslate();
  const open = () => {
    paymentMethodClickEvent({ page: PAGE });
    registeredCardBottomSheetEvent({ page: PAGE, cardCount: options.length });
    CustomBottomSheet.show({
      snapPoints: ['40%'],
      scrollable: true,
      footer: (
        <Button
          size="large"
          color="primary"
          text={t('wallet.topUp.selectCardBottomSheet.addCard')}
          onPress={() => {
            CustomBottomSheet.hide();
            onAddCard();
          }}
        />
      ),
      children: <CardSheet options={options} form={form} selectedCardId={selectedCardId} />,
    });
  };
  return (
    <PaymentItem
      isRadioSelect={false}
      selectIcon="chevron_down"
      text={options.find(({ id }) => id === selectedCardId)?.name ?? ''}
      onPress={open}
    />
  );
}

/** Stands in its place while there is no card. */
export function EmptyCardList(press: { handleNavigateCardListScreen: () => void }) {
  const t = useTranslate();
  return (
    <PaymentItem
      isRadioSelect={false}
      text={t('wallet.topUp.selectCardBottomSheet.addCard')}
      onPress={press.handleNavigateCardListScreen}
    />
  );
}

function CardSheet({ options, form, selectedCardId }: Omit<CardListProps, 'onAddCard'>) {
  const t = useTranslate();
  return (
    <View style={styles.sheet}>
      <Heading>{t('wallet.topUp.selectCardBottomSheet.title')}</Heading>
      {options.map(({ id, name }) => (
        <PaymentItem
          key={id}
          text={name}
          isSelected={id === selectedCardId}
          onPress={() => {
            registeredCardChangedEvent({ page: PAGE });
            form.set({ selectedCardId: id });
            CustomBottomSheet.hide();
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16 },
});
