import { FlatList, StyleSheet, View } from 'react-native';

import type { SavedCard } from '#/features/checkout/data/card';
import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { CreditCard } from './CreditCard';

interface MySavedCardsViewProps {
  savedCards: SavedCard[];
  /** The card that was used last. */
  preferredId: string | null;
  /** Nobody knows yet whether there are any. */
  isLoading: boolean;
  /** The saved cards could not be read. Those of the card network may be there all the same. */
  onRetry?: () => void;
  handleAddCard: () => void;
  handleDeleteCard: (card: SavedCard) => void;
}

export function MySavedCardsView({
  savedCards,
  preferredId,
  isLoading,
  onRetry,
  handleAddCard,
  handleDeleteCard,
}: MySavedCardsViewProps) {
  const t = useTranslate();
  const isPreferred = ({ id }: SavedCard) => String(id) === preferredId;
  const preferred = savedCards.find(isPreferred);
  const cards = preferred
    ? [preferred, ...savedCards.filter((card) => card !== preferred)]
    : savedCards;

  const failure = onRetry && !isLoading ? <FailedPage isSmall onRetry={onRetry} /> : undefined;

  return (
    <View style={styles.page}>
      {cards.length === 0 ? (
        (failure ?? (isLoading ? <View style={styles.page} /> : <NoCards />))
      ) : (
        <FlatList
          data={cards}
          ListHeaderComponent={failure}
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <CreditCard
              item={item}
              isPreferred={item === preferred}
              handleDeleteCard={handleDeleteCard}
            />
          )}
          contentContainerStyle={styles.list}
        />
      )}
      {/* Beside "try again" it would be a second main button. */}
      {!onRetry && (
        <MainButton
          color="primary"
          text={t('profile.mySavedCards.addCard')}
          onPress={handleAddCard}
        />
      )}
    </View>
  );
}

/** The card network counts its cards from 0, so that an id may stand twice. */
const keyOf = ({ id, isMasterpassCard }: SavedCard) =>
  `${isMasterpassCard ? 'network' : 'saved'}-${id}`;

function NoCards() {
  const t = useTranslate();
  return (
    <EmptyPage
      picture="payment_empty"
      title={t('profile.mySavedCards.noCardTitle')}
      description={t('profile.mySavedCards.noCardDescription')}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { gap: 12, padding: 16 },
});
