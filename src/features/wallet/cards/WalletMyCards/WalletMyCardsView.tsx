import { ScrollView, StyleSheet, View } from 'react-native';

import type { SavedCard } from '#/features/checkout/data/card';
import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { navigationRef } from '#/services/navigation/navigationRef';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { Body, Label } from '#/ui/Text/Text';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { hiddenNumber, type VirtualCardItem } from '../../rules/myCards';
import { CardItem } from './CardItem';

interface WalletMyCardsViewProps {
  /** Absent until it has loaded. */
  cardList?: SavedCard[];
  /** Absent until it has loaded. */
  veskopayCardList?: VirtualCardItem[];
  /** There while the shown cards could not be read. */
  onRetry?: () => void;
  isVeskopayCards: boolean;
  isVeskopayCardsEnabled: boolean;
  onToggle: (isVeskopayCards: boolean) => void;
  onCreateVirtualCard: () => void;
}

export function WalletMyCardsView({
  cardList,
  veskopayCardList,
  onRetry,
  isVeskopayCards,
  isVeskopayCardsEnabled,
  onToggle,
  onCreateVirtualCard,
}: WalletMyCardsViewProps) {
  const t = useTranslate();
  const emptyTexts = isVeskopayCards ? 'wallet.empty.veskopay.card' : 'wallet.empty.card';
  const shown = isVeskopayCards
    ? veskopayCardList?.map((card) => <VirtualCard key={card.id} card={card} />)
    : cardList?.map((card) => <BankCard key={card.cardToken} card={card} />);
  // Nobody has more than one virtual card.
  const canAdd = !isVeskopayCards || veskopayCardList?.length === 0;
  return (
    <View style={styles.page}>
      {isVeskopayCardsEnabled && (
        <View style={styles.switch}>
          <ToggleSwitch
            type="segmentControl"
            checked={!isVeskopayCards}
            onToggle={(isRight) => onToggle(!isRight)}
            leftText={t('wallet.veskopay.card')}
            leftIcon="wallet_card_filled"
            rightText={t('wallet.debit.card')}
            rightIcon="wallet_card_filled"
          />
        </View>
      )}
      {onRetry ? (
        <FailedPage onRetry={onRetry} />
      ) : (
        <ScrollView>
          {shown?.length === 0 ? (
            <EmptyPage
              picture="empty_creditcard"
              title={t(`${emptyTexts}.title`)}
              description={t(`${emptyTexts}.description`)}
            />
          ) : (
            <View style={styles.cards}>{shown}</View>
          )}
        </ScrollView>
      )}
      {!onRetry && canAdd && (
        <MainButton
          color="primary"
          text={t(
            isVeskopayCards ? 'wallet.mycard.virtual.card.create' : 'wallet.mycard.card.create',
          )}
          onPress={
            isVeskopayCards
              ? onCreateVirtualCard
              : () => navigationRef.navigate('WalletAddCard', { showAddSaveCard: false })
          }
        />
      )}
    </View>
  );
}

function VirtualCard({ card }: { card: VirtualCardItem }) {
  const t = useTranslate();
  return (
    <CardItem
      cardTitle={t('wallet.virtual.card')}
      cardNumber={card.cardNumber}
      cardName={card.name}
      onPress={() => navigationRef.navigate('WalletVeskopayCardDetails', { veskopayCard: card })}
    >
      <View style={styles.limit}>
        <Body>{t('wallet.card.use.limit')}</Body>
        {card.totalBalance !== undefined && (
          <Label>{formatAndAddCurrency(card.totalBalance)}</Label>
        )}
      </View>
    </CardItem>
  );
}

function BankCard({ card }: { card: SavedCard }) {
  const { cardToken, cardIssuerBank: cardName } = card;
  const cardNumber = hiddenNumber(card);
  return (
    <CardItem
      cardTitle={cardName}
      cardNumber={cardNumber}
      cardName={card.customerName}
      onPress={() =>
        navigationRef.navigate('WalletCardDetails', { cardToken, cardName, cardNumber })
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  switch: { paddingTop: 16, paddingHorizontal: 16 },
  cards: { gap: 12, padding: 16 },
  limit: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
