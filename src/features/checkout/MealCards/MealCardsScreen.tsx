import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { settle } from '#/services/http/answer';
import { useHeader } from '#/ui/Header/useHeader';
import { behindVeil, useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { changePaymentTypeEvent } from '../paymentEvents';
import { useDeleteMealCard, useGetSavedMealCardListQuery } from '../data/mealCard';
import type { PaymentMethodCode } from '../data/paymentMethod';
import { payByMealCard } from '../payByMealCard';
import { isMealCardCode, type MealCardCode } from '../rules/mealCards';
import { MealCardsView } from './MealCardsView';

/** The store's meal-card providers, each with the card that the user has saved there. */
export function MealCardsScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'MealCards'>();
  const { mealPaymentItems = [] } = params;
  const merchant = useGetMerchant();
  const {
    data: savedMealCardList = [],
    isFetching,
    isLoadingError,
    refetch,
  } = useGetSavedMealCardListQuery({ cardTypes: mealPaymentItems.map(({ code }) => code) });
  const { mutateAsync: deleteCards } = useDeleteMealCard();
  const [isDeleting, setIsDeleting] = useState(false);
  const [marked, setMarked] = useState<PaymentMethodCode[]>([]);
  useVeil(isFetching);

  const savedCard = (code: PaymentMethodCode) =>
    savedMealCardList.find(({ cardProvider }) => cardProvider === code);

  // What is gone can't be deleted any more.
  const hasCards = savedMealCardList.length > 0;
  const isDeleteMode = isDeleting && hasCards;
  const cardsToDelete = marked.filter(savedCard);

  useHeader(
    hasCards
      ? {
          backIconColor: 'brand-red',
          actions: [
            {
              source: 'trash',
              color: isDeleteMode ? 'BS-grey' : 'brand-red',
              accessibilityLabel: t('mealcard.delete.card'),
              onPress: () => setIsDeleting(!isDeleteMode),
            },
          ],
        }
      : {},
  );

  const mark = (code: PaymentMethodCode) =>
    setMarked((now) => (now.includes(code) ? now.filter((one) => one !== code) : [...now, code]));

  const choose = (code: MealCardCode, identity: string, name = '') => {
    payByMealCard({ code, identity });
    changePaymentTypeEvent(merchant, name);
  };

  const press = (code: PaymentMethodCode) => {
    const saved = savedCard(code);
    if (isDeleteMode) {
      if (saved) mark(code);
      return;
    }
    const item = mealPaymentItems.find((one) => one.code === code);
    if (saved?.cardToken && isMealCardCode(code)) {
      choose(code, saved.cardToken, saved.cardType);
    } else if (!saved && code === 'MultinetOnline') {
      // Its page asks for the card.
      choose(code, '', 'MealCard');
    } else if (!saved && item && isMealCardCode(code)) {
      navigation.navigate('MealAddCard', { selectedPaymentType: item });
    } else {
      Toast.show({ text: t('mealcards.addcard.unexpectedError') });
    }
  };

  const remove = async () => {
    // What another phone has deleted may be refused, and is as people want it: there, too, the list tells.
    const send = () =>
      deleteCards({ apmTypes: cardsToDelete }).then(
        () => refetch(),
        () => undefined,
      );
    const areGone = async () => {
      const { data, isError } = await refetch();
      const isLeft = (code: string) => data?.some(({ cardProvider }) => cardProvider === code);
      return !isError && !cardsToDelete.some(isLeft);
    };
    const isDeleted = await settle<unknown>(send, areGone).catch(() => false);
    if (!isDeleted) return Toast.show({ text: t('BE.unExpectedError') });
    Toast.show({ text: t('mealcards.delete.success'), icon: 'check_circle' });
    setMarked([]);
    setIsDeleting(false);
  };

  const askToDelete = () =>
    Popup.ask({
      title: t('mealcards.delete.title'),
      description: t('mealcards.delete.description'),
      buttonGrid: 'horizontal',
      buttonColor: 'primary',
      primaryButtonText: t('mealcards.delete.confirm'),
      onPressPrimaryButton: () => void behindVeil(remove),
      secondaryButtonText: t('mealcards.delete.cancel'),
    });

  return (
    <MealCardsView
      mealCards={mealPaymentItems.map((item) => ({ item, saved: savedCard(item.code) }))}
      isDeleteMode={isDeleteMode}
      cardsToDelete={cardsToDelete}
      onRetry={isLoadingError ? refetch : undefined}
      onPressCard={press}
      onDeleteCards={askToDelete}
    />
  );
}
