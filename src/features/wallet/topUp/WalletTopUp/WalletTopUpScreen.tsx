import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { UnsavedCard } from '#/features/checkout/data/card';
import { walletScreenViewEvent } from '#/features/checkout/paymentEvents';
import { usePaymentMethod } from '#/features/checkout/usePaymentMethod';
import { useGetMerchant } from '#/services/channel/merchant';
import { useForm } from '#/ui/Form/useForm';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useCardListQuery } from '../../data/bankCards';
import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { WalletType } from '../../data/walletEnums';
import { useWalletNumber } from '../../data/walletList';
import { addCardClickEvent, addMoneyClickEvent, uploadMoneyPageViewEvent } from '../fundingEvents';
import { savedOptions, unsavedOptions, withUnsavedCard } from '../../rules/cardOptions';
import { topUpBody, type TopUpForm, topUpRules } from '../../rules/topUp';
import { useSignInFirst } from '../../useSignInFirst';
import { useTopUp } from './useTopUp';
import { WalletTopUpView } from './WalletTopUpView';

const PAGE = 'WalletTopUp';

/** Loads the wallet from a bank card: a saved one, or one that is typed in for this time. */
export function WalletTopUpScreen() {
  const { navigation, params } = useScreen<'WalletTopUp'>();
  // The campaigns lead guests here, too.
  const isLoggedIn = useSignInFirst(navigation);
  const merchant = useGetMerchant();
  const isFocused = useIsFocused();
  const { walletBalance } = usePaymentMethod();
  const ownNumber = useWalletNumber(WalletType.Wallet);
  const limits = useWalletAccountLimitQuery();
  const cards = useCardListQuery({ enabled: false });
  const savedCards = cards.data ?? [];
  const [unsavedCards, setUnsavedCards] = useState<UnsavedCard[]>([]);
  const [selectedAmountIndex, setSelectedAmountIndex] = useState<number>();
  const cardOptions = [...unsavedOptions(unsavedCards), ...savedOptions(savedCards)];
  const load = useTopUp();
  useVeil(cards.isFetching || limits.isLoading);

  /** An amount that was typed afterwards is no preset any more. */
  const chosenPreset = ({ isSelectedAmount }: TopUpForm) =>
    isSelectedAmount ? selectedAmountIndex : undefined;

  const submit = (values: TopUpForm) => {
    const amount = Number(values.amount);
    addMoneyClickEvent({
      page: PAGE,
      amountSelection: false,
      selectedAmount: amount,
      determinedAmount: amount,
    });
    const number = params.walletNumber || ownNumber;
    const body = topUpBody(values, { saved: savedCards, unsaved: unsavedCards }, number);
    return body && load({ body, selectedAmountIndex: chosenPreset(values) });
  };
  const form = useForm<TopUpForm>({
    initial: { selectedCardId: '', amount: '0', isSelectedAmount: false },
    rules: topUpRules(Number(limits.data?.monthlyIncomingTotal) || 0),
    onSubmit: submit,
  });

  // Only another first card takes the place of what was chosen: the list loads anew each time people come back.
  const firstCardId = savedCards[0] && String(savedCards[0].id);
  const [followedCardId, setFollowedCardId] = useState<string>();
  if (firstCardId !== followedCardId) {
    setFollowedCardId(firstCardId);
    form.set({ selectedCardId: firstCardId ?? '' });
  }

  const refreshCards = useEffectEvent(() => void cards.refetch());
  useEffect(() => {
    if (isFocused && isLoggedIn) refreshCards();
  }, [isFocused, isLoggedIn]);

  const reportPage = useEffectEvent(() => {
    uploadMoneyPageViewEvent({ availablePayment: savedCards.length > 0, page: PAGE });
    walletScreenViewEvent(merchant, cardOptions, walletBalance, true);
  });
  useEffect(() => reportPage(), []);

  const addCard = (clickedItem: 'PaymentMethodSection' | 'BottomSheet') => {
    addCardClickEvent({ page: PAGE, clickedItem });
    navigation.navigate('WalletAddCard', {
      showAddSaveCard: true,
      onUnsavedCardAdd: (card) => {
        navigation.goBack();
        setUnsavedCards((now) => withUnsavedCard(now, card));
        form.set({ selectedCardId: card.id });
      },
    });
  };

  // Every amount would seem too high, and no card saved.
  const missing = [limits, cards].find(({ data, isError }) => !data && isError);
  if (missing) return <FailedPage onRetry={missing.refetch} />;
  return (
    <WalletTopUpView
      form={form}
      cardOptions={cardOptions}
      selectedPreset={chosenPreset(form.values)}
      onAddCard={addCard}
      onSelectAmount={setSelectedAmountIndex}
    />
  );
}
