import { useState } from 'react';

import type { UnsavedCard } from '#/features/checkout/data/card';
import { walletScreenViewEvent } from '#/features/checkout/paymentEvents';
import { usePaymentMethod } from '#/features/checkout/usePaymentMethod';
import { useGetMerchant } from '#/services/channel/merchant';
import { useForm } from '#/ui/Form/useForm';
import { useVeil } from '#/ui/Loading/veil';
import { retryMissing } from '#/ui/Query/retryMissing';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { useCardListQuery } from '../../data/bankCards';
import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import { WalletType } from '../../data/walletEnums';
import { useWalletNumber } from '../../data/walletList';
import { addCardClickEvent, addMoneyClickEvent, uploadMoneyPageViewEvent } from '../fundingEvents';
import { savedOptions, unsavedOptions, withUnsavedCard } from '../../rules/cardOptions';
import { PRESETS, selectedPreset, topUpBody, type TopUpForm, topUpRules } from '../../rules/topUp';
import { FailedOwnersPage, WalletOwnersPage } from '../../WalletOwnersPage';
import { useTopUp } from './useTopUp';
import { WalletTopUpView } from './WalletTopUpView';

const PAGE = 'WalletTopUp';

/** Loads the wallet from a bank card: a saved one, or one that is typed in for this time. */
export const WalletTopUpScreen = () => (
  <WalletOwnersPage>
    <TopUpForm />
  </WalletOwnersPage>
);

function TopUpForm() {
  const { navigation, params } = useScreen<'WalletTopUp'>();
  const merchant = useGetMerchant();
  const { walletBalance } = usePaymentMethod();
  const ownNumber = useWalletNumber(WalletType.Wallet);
  const limits = useWalletAccountLimitQuery();
  // Only a card that was saved or deleted makes the list old: it loads anew on each return anyway.
  const cards = useCardListQuery({ enabled: true, staleTime: Infinity });
  const savedCards = cards.data ?? [];
  const [unsavedCards, setUnsavedCards] = useState<UnsavedCard[]>([]);
  const cardOptions = [...unsavedOptions(unsavedCards), ...savedOptions(savedCards)];
  const load = useTopUp();
  // After a failure the app asks again beneath the page that says so.
  const isAwaited = cards.isFetching && cards.isStale && !cards.isLoadingError;
  useVeil(isAwaited || limits.isLoading);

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
    return body && load({ body, selectedAmountIndex: selectedPreset(values) });
  };
  const form = useForm<TopUpForm>({
    initial: { selectedCardId: '', amount: '0', isSelectedAmount: false },
    rules: topUpRules(Number(limits.data?.monthlyIncomingTotal) || 0),
    onSubmit: submit,
  });

  // Where people have waited for the list, as after they have saved a card, another first card takes the place of what was
  // chosen. Any other list comes while they use the form, and replaces only a card that has gone.
  const { selectedCardId } = form.values;
  const firstCardId = savedCards[0] ? String(savedCards[0].id) : '';
  const [followedCardId, setFollowedCardId] = useState('');
  const [wasAwaited, setWasAwaited] = useState(isAwaited);
  if (wasAwaited !== isAwaited) setWasAwaited(isAwaited);
  const isNew = wasAwaited && firstCardId !== followedCardId;
  const isGone = !cardOptions.some(({ id }) => id === selectedCardId);
  if (isNew || (isGone && selectedCardId !== firstCardId)) {
    setFollowedCardId(firstCardId);
    form.set({ selectedCardId: firstCardId });
  }

  useOnFocus(() => void cards.refetch({ cancelRefetch: false }));

  useOnOpen(() => {
    uploadMoneyPageViewEvent({ availablePayment: savedCards.length > 0, page: PAGE });
    walletScreenViewEvent(merchant, cardOptions, walletBalance, true);
  });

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
  const retry = retryMissing([limits, cards]);
  if (retry) return <FailedOwnersPage onRetry={retry} />;
  return (
    <WalletTopUpView
      form={form}
      cardOptions={cardOptions}
      onAddCard={addCard}
      onSelectAmount={(index) => form.set({ amount: PRESETS[index], isSelectedAmount: true })}
    />
  );
}
