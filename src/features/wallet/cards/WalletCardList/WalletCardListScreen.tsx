import { useState } from 'react';

import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useCardListQuery } from '../../data/bankCards';
import { addCardClickEvent } from '../../topUp/fundingEvents';
import { savedOptions, unsavedOptions, withUnsavedCard } from '../../rules/cardOptions';
import { WalletCardListView } from './WalletCardListView';

/** Lets people choose a card for the page that has opened this one. Who leaves without confirming changes nothing. */
export function WalletCardListScreen() {
  const { navigation, params } = useScreen<'WalletCardList'>();
  const { mustSavedCard = false, cbCardSelectionInfo } = params;
  const { data: savedCards, isLoading, isError, refetch } = useCardListQuery({ enabled: true });
  const [selectedCardId, setSelectedCardId] = useState(params.selectedCardId);
  const [unSavedCardList, setUnSavedCardList] = useState(params.unSavedCardList);
  useVeil(isLoading);

  const addCard = () => {
    addCardClickEvent({ page: 'WalletTopUp', clickedItem: 'Button' });
    navigation.navigate('WalletAddCard', {
      showAddSaveCard: !mustSavedCard,
      onUnsavedCardAdd: mustSavedCard
        ? undefined
        : (card) => {
            navigation.goBack();
            setUnSavedCardList((now) => withUnsavedCard(now, card));
            setSelectedCardId(card.id);
          },
    });
  };

  if (!savedCards && isError) return <FailedPage onRetry={refetch} />;
  return (
    <WalletCardListView
      cardOptions={[...savedOptions(savedCards ?? []), ...unsavedOptions(unSavedCardList)]}
      selectedCardId={selectedCardId}
      onSelect={setSelectedCardId}
      onAddCard={addCard}
      onConfirm={() => {
        cbCardSelectionInfo({ selectedCardId, unSavedCardList });
        navigation.goBack();
      }}
    />
  );
}
