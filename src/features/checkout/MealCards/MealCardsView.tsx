import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Icon } from '#/ui/Icon/Icon';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { MealCard } from '../data/mealCard';
import type { PaymentMethodCode, StorePaymentMethod } from '../data/paymentMethod';
import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { maskCreditCardNumber } from '../rules/bankCards';
import { isMealCardCode, MealCardIconEnum } from '../rules/mealCards';

interface MealCardsViewProps {
  mealCards: { item: StorePaymentMethod; saved?: MealCard }[];
  isDeleteMode: boolean;
  cardsToDelete: PaymentMethodCode[];
  /** Only when the saved cards could not be had. */
  onRetry?: () => void;
  onPressCard: (code: PaymentMethodCode) => void;
  onDeleteCards: () => void;
}

export function MealCardsView({
  mealCards,
  isDeleteMode,
  cardsToDelete,
  onRetry,
  onPressCard,
  onDeleteCards,
}: MealCardsViewProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {onRetry && <FailedPage isSmall onRetry={onRetry} />}
        {mealCards.map(({ item: { code, name }, saved }) => (
          <WalletCardChoice
            key={code}
            icon={isMealCardCode(code) ? MealCardIconEnum[code] : undefined}
            text={[name, maskCreditCardNumber(saved?.cardToken)].filter(Boolean).join(' ')}
            isWrapped
            checked={isDeleteMode && saved ? cardsToDelete.includes(code) : undefined}
            right={!isDeleteMode && <Icon source="alt_arrow_right" color="BW-black" size={22} />}
            onPress={() => onPressCard(code)}
          />
        ))}
      </ScrollView>
      {isDeleteMode && (
        <MainButton
          color="primary"
          text={t('mealcards.delete.apply')}
          disabled={cardsToDelete.length === 0}
          onPress={onDeleteCards}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { gap: 8, padding: 16 },
});
