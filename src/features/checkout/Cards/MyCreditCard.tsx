import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { Skeleton } from '#/ui/Skeleton/Skeleton';
import { Heading } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { SavedCard } from '../data/card';
import { useSelectCreditCard } from '../data/paymentChoice';
import { WalletCardChoice } from '../PaymentRow/WalletCardChoice';
import { cardChoiceText, getCardIcon } from '../rules/bankCards';
import { isSameCard } from '../rules/paymentChoice';
import type { useCreditCard } from './useCreditCard';

interface Choice {
  onPressSelectCard: (card: SavedCard) => void;
}

interface MyCreditCardProps extends Choice {
  cards: ReturnType<typeof useCreditCard>;
}

/** All the user's cards, to choose one from. */
export function MyCreditCard({ cards, onPressSelectCard }: MyCreditCardProps) {
  const translate = useTranslate();
  const { savedCreditCards, masterpassCards, fetchStatus, refetch, isFailed, retry } = cards;

  // People may have linked the card network's wallet on another page.
  useOnFocus(refetch);

  if (fetchStatus === QueryFetchStatusEnum.fetching) return <Placeholder />;
  if (!isFailed && !savedCreditCards?.length && masterpassCards.length === 0) return null;
  return (
    <View style={styles.sections} accessibilityRole="radiogroup">
      {isFailed && <FailedPage isSmall onRetry={retry} />}
      <CardSection
        title={translate('checkout.mySavedCreditCard')}
        cards={savedCreditCards ?? []}
        onPressSelectCard={onPressSelectCard}
      />
      <CardSection
        title={translate('checkout.mySavedMasterCard')}
        cards={masterpassCards}
        onPressSelectCard={onPressSelectCard}
      />
    </View>
  );
}

interface CardSectionProps extends Choice {
  title: string;
  cards: SavedCard[];
}

function CardSection({ title, cards, onPressSelectCard }: CardSectionProps) {
  const { themeColor } = useTheme();
  const chosen = useSelectCreditCard();
  if (cards.length === 0) return null;
  return (
    <View style={styles.section}>
      <Heading>{title}</Heading>
      {cards.map((card) => (
        <WalletCardChoice
          key={card.cardToken}
          icon={getCardIcon(card)}
          iconColor={card.isMasterpassCard ? undefined : themeColor}
          text={cardChoiceText(card)}
          isWrapped
          checked={isSameCard(chosen, card)}
          onPress={() => onPressSelectCard(card)}
        />
      ))}
    </View>
  );
}

const Placeholder = () => (
  <View style={styles.section}>
    <Skeleton isLoading width={100} height={15} />
    <Skeleton isLoading width="100%" height={20} />
    <Skeleton isLoading width="100%" height={20} />
    <Skeleton isLoading width="100%" height={20} />
  </View>
);

const styles = StyleSheet.create({ sections: { gap: 16 }, section: { gap: 8 } });
