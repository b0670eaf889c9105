import { useRoute } from '@react-navigation/native';
import { lacksWallet, useProfileQuery } from '#/features/auth/data/profile';
import { setSelectTempCreditCard } from '#/features/checkout/data/card';
import { paymentChoice } from '#/features/checkout/data/paymentChoice';
import { addCardButtonClickEvent, paymentTypeAddedEvent } from '#/features/checkout/paymentEvents';
import { chooseTypedCard } from '#/features/checkout/rules/paymentChoice';
import { usePaymentItems } from '#/features/checkout/usePaymentMethod';
import { useGetMerchant } from '#/services/channel/merchant';
import { PaymentEventEnum } from '#/services/enums/eventEnums';
import { dropPages } from '#/services/navigation/navigationRef';
import { useForm } from '#/ui/Form/useForm';
import { useScreen } from '#/ui/Screen/useScreen';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { cardPageViewEvent, registerCardClickEvent } from '../../topUp/fundingEvents';
import {
  type CardForm,
  cardRules,
  emptyCardForm,
  saveCardBody,
  unsavedCardOf,
} from '../../rules/cardForm';
import { useSaveCard } from './useSaveCard';
import { WalletAddCardView } from './WalletAddCardView';

const PAGE = 'WalletAddCard';

/** Takes a bank card, to be saved or for one payment. */
export function WalletAddCardScreen() {
  const { navigation, params } = useScreen<'WalletAddCard'>();
  const { onUnsavedCardAdd, showAddSaveCard = true } = params;
  const { key: page } = useRoute();
  const merchant = useGetMerchant();
  const { data: profile } = useProfileQuery(true);
  const isWallet = !lacksWallet(profile);
  const paymentItems = usePaymentItems() ?? [];
  const save = useSaveCard(isWallet);
  useOnOpen(() => cardPageViewEvent({ page: PAGE }));

  /** The checkout pays with it, and doesn't keep it. */
  const payOnce = (values: CardForm) => {
    const { id: _id, ...card } = unsavedCardOf(values);
    setSelectTempCreditCard(card);
    paymentChoice.change((now) => chooseTypedCard(now, card));
    paymentTypeAddedEvent(merchant, false, PaymentEventEnum.onCC, isWallet);
    navigation.navigate('PaymentMethod', { paymentItems, routeName: 'Checkout' });
    // Nobody comes back to a filled form, and to the card's code in it.
    dropPages(page);
  };

  const submit = (values: CardForm) => {
    const { isSaveCard } = values;
    addCardButtonClickEvent(merchant, isSaveCard);
    registerCardClickEvent({ page: PAGE, cardRegisteredToVeskopay: isSaveCard });
    if (isSaveCard) return save(saveCardBody(values));
    if (onUnsavedCardAdd) return onUnsavedCardAdd(unsavedCardOf(values));
    payOnce(values);
  };
  const form = useForm({ initial: emptyCardForm, rules: cardRules, onSubmit: submit });

  return (
    <WalletAddCardView
      form={form}
      isWallet={isWallet}
      isReady={form.isValid && (showAddSaveCard || form.values.isSaveCard)}
    />
  );
}
