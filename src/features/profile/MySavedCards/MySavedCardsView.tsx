import { FlatList, StyleSheet, View } from 'react-native';

import type { SavedCard } from '#/features/checkout/data/card';
import { useTranslate } from '#/i18n/translate';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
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
        (failure ?? <View style={styles.empty}>{!isLoading && <NoCards />}</View>)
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
      <MainButton
        color="primary"
        text={t('profile.mySavedCards.addCard')}
        onPress={handleAddCard}
      />
    </View>
  );
}

/** The card network counts its cards from 0, so that an id may stand twice. */
const keyOf = ({ id, isMasterpassCard }: SavedCard) =>
  `${isMasterpassCard ? 'network' : 'saved'}-${id}`;

function NoCards() {
  const t = useTranslate();
  return (
    <>
      <Icon source="payment_empty" size={{ width: 118, height: 118 }} />
      <CustomText typography="Headline1" weight="bold" color="BW-jet" textAlign="center">
        {t('profile.mySavedCards.noCardTitle')}
      </CustomText>
      <CustomText typography="Subtitle1" color="BW-stone" textAlign="center">
        {t('profile.mySavedCards.noCardDescription')}
      </CustomText>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  list: { gap: 12, padding: 16 },
});
