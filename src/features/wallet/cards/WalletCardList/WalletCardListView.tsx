import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { FormPage } from '#/ui/Form/FormPage';
import { Heading } from '#/ui/Text/Text';

import { PaymentItem } from '../PaymentItem/PaymentItem';
import type { CardOption } from '../../rules/cardOptions';

interface WalletCardListViewProps {
  cardOptions: CardOption[];
  selectedCardId: string;
  onSelect: (id: string) => void;
  onAddCard: () => void;
  onConfirm: () => void;
}

export function WalletCardListView({
  cardOptions,
  selectedCardId,
  onSelect,
  onAddCard,
  onConfirm,
}: WalletCardListViewProps) {
  const t = useTranslate();
  return (
    <FormPage
      button={{
        color: 'primary',
        text: t('wallet.cardList.confirmCardSelect'),
        disabled: !selectedCardId,
        onPress: onConfirm,
      }}
    >
      {cardOptions.length > 0 && (
        <View style={styles.section} accessibilityRole="radiogroup">
          <Heading>{t('wallet.cardList.cardListTitle')}</Heading>
          {cardOptions.map(({ id, name }) => (
            <PaymentItem
              key={id}
              text={name}
              isSelected={id === selectedCardId}
              onPress={() => onSelect(id)}
            />
          ))}
        </View>
      )}
      <PaymentItem isRadioSelect={false} text={t('wallet.cardList.addCard')} onPress={onAddCard} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
