import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { lacksWallet, useProfile } from '#/features/auth/data/profile';
import { useCreditCard } from '#/features/checkout/Cards/useCreditCard';
import { isCardGone, type SavedCard, useDeleteCard } from '#/features/checkout/data/card';
import { clearAllPaymentState, useSelectCreditCard } from '#/features/checkout/data/paymentChoice';
import { useMasterpass } from '#/features/checkout/Masterpass/useMasterpass';
import { NonActivatedWalletView } from '#/features/walletActivation/NonActivatedWalletView';
import { WalletFrame } from '#/features/walletActivation/WalletFrame';
import { translate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { settle } from '#/services/http/answer';
import { QueryFetchStatusEnum } from '#/services/query/queryFetchStatus';
import { getItemFromStorage } from '#/services/storage/storage';
import { SELECTED_CARD_KEY } from '#/services/storage/storageKeys';
import { useForAWhile } from '#/services/useForAWhile';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useScreen } from '#/ui/Screen/useScreen';
import { Heading } from '#/ui/Text/Text';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import {
  addNewCardButtonClickEvent,
  cardDeletedEvent,
  deleteCardIconClick,
  insiderSavedCreditCardsPage,
  registeredCardsPageViewEvent,
} from '../events';
import { MySavedCardsView } from './MySavedCardsView';

/** How long nobody reads that they have no card while the card network is asked, in milliseconds. */
const NETWORK_PATIENCE = 5000;

/** The cards with which the user can pay, the one that was used last before the others. */
export function MySavedCardsScreen() {
  const { navigation } = useScreen<'MySavedCards'>();
  const merchant = useGetMerchant();
  const isInFront = useIsFocused();
  const profile = useProfile();
  const { allCreditCards, fetchStatus, isNetworkAsked, refetch, isFailed, retry } = useCreditCard();
  const remove = useCardDeletion(refetch);
  const isVeiled = fetchStatus === QueryFetchStatusEnum.fetching;
  useVeil(isVeiled);
  const isLoading = useForAWhile(isNetworkAsked, NETWORK_PATIENCE) || isVeiled;

  useOnChange(isInFront, insiderSavedCreditCardsPage);
  useOnFocus(refetch);
  const isKnown = fetchStatus === QueryFetchStatusEnum.idle && !isLoading;
  const count = isKnown ? allCreditCards.length : undefined;
  useOnChange(count, () => {
    if (count !== undefined) registeredCardsPageViewEvent(merchant, allCreditCards);
  });

  const addCard = () => {
    addNewCardButtonClickEvent(merchant);
    if (lacksWallet(profile)) {
      return CustomBottomSheet.show({
        snapPoints: [270],
        scrollable: true,
        header: (
          <Heading textAlign="center" role="heading">
            {translate('wallet.home.title')}
          </Heading>
        ),
        children: (
          <WalletFrame style={styles.offer}>
            <NonActivatedWalletView isTextStatus />
          </WalletFrame>
        ),
      });
    }
    Popup.ask({
      title: translate('profile.mySavedCards.addCardPopupTitle'),
      description: translate('profile.mySavedCards.addCardPopupDescription'),
      buttonGrid: 'horizontal',
      buttonColor: 'primary',
      primaryButtonText: translate('signup.buttonText'),
      onPressPrimaryButton: () =>
        navigation.navigate('WalletMainTab', {
          screen: 'WalletMyCards',
          params: { isVeskopayCards: false },
        }),
      secondaryButtonText: translate('checkout.address.cancel'),
    });
  };

  const askToDelete = (card: SavedCard) => {
    deleteCardIconClick(merchant);
    Popup.show({
      title: translate('profile.mySavedCards.deleteCardPopupTitle'),
      description: translate('profile.mySavedCards.deleteCardPopupDescription'),
      primaryButtonText: translate('signup.buttonText'),
      onPressPrimaryButton: () => remove(card),
      secondaryButtonText: translate('checkout.address.cancel'),
      onPressSecondaryButton: () => Popup.hide(),
    });
  };

  return (
    <MySavedCardsView
      savedCards={allCreditCards}
      preferredId={getItemFromStorage(SELECTED_CARD_KEY)}
      isLoading={isLoading}
      onRetry={isFailed ? retry : undefined}
      handleAddCard={addCard}
      handleDeleteCard={askToDelete}
    />
  );
}

/** Deletes a card where it is kept, while the question about it stands open. */
function useCardDeletion(refetch: () => void) {
  const merchant = useGetMerchant();
  const chosen = useSelectCreditCard();
  const { mutateAsync: deleteSavedCard } = useDeleteCard();
  const { deleteCard: deleteNetworkCard } = useMasterpass();

  /** Says whether the card is gone. */
  const tryToDelete = async (cardToken: string, networkAlias?: string) => {
    // What another phone has deleted is refused, and is as people want it: there, too, the list tells.
    const send = () => deleteSavedCard({ cardToken }).catch(() => undefined);
    try {
      if (networkAlias) await deleteNetworkCard(networkAlias);
      else await settle<unknown>(send, () => isCardGone(cardToken));
      return true;
    } catch {
      // The card network says itself what went wrong.
      if (!networkAlias) Toast.show({ text: translate('profile.mySavedCards.cardDeleteError') });
      return false;
    }
  };

  const [remove] = useOneAtATime(async (card: SavedCard) => {
    // The network knows its cards by their aliases. One without is the back end's to delete.
    const networkAlias = card.isMasterpassCard ? card.cardAlias : undefined;
    Popup.showLoading();
    const isGone = await tryToDelete(card.cardToken, networkAlias);
    Popup.hideLoading();
    Popup.hide();
    if (!isGone) return;
    cardDeletedEvent(merchant);
    if (chosen?.cardToken === card.cardToken) clearAllPaymentState();
    if (networkAlias) refetch();
    else Toast.show({ text: translate('profile.mySavedCards.cardDeleted') });
  });
  return remove;
}

const styles = StyleSheet.create({ offer: { margin: 16 } });
