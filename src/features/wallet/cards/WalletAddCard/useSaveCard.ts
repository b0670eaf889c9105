import { useRoute } from '@react-navigation/native';

import { CardResponseEnum, refreshCards } from '#/features/checkout/data/card';
import { paymentTypeAddedEvent } from '#/features/checkout/paymentEvents';
import {
  showActivationFailure,
  useWalletOpening,
} from '#/features/walletActivation/useWalletActivation';
import { translate } from '#/i18n/translate';
import { attempt } from '#/platform/attempt';
import { currentMerchant } from '#/services/channel/merchant';
import { PaymentEventEnum } from '#/services/enums/eventEnums';
import { fetchAnswer } from '#/services/http/answerQuery';
import { dropPages, navigationRef, openAbove } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';

import {
  type BankStepAnswer,
  bankStepOf,
  type SaveCardBody,
  savedCards,
  useSaveCardMutation,
} from '../../data/bankCards';
import { walletRefusal } from '../../data/walletCall';
import { cardAddedEvent } from '../../topUp/fundingEvents';
import { getSection, isSameNumber } from '../../rules/cardForm';

/** Whoever goes back while a card is being saved can open the form again, but not send it a second time. */
const saveOnce = onePressAtATime();

/**
 * Saves a card, by way of the bank's page. Who has no wallet yet gets one first. The bank's page takes the form's
 * place, so nothing here goes by what the form still shows.
 */
export function useSaveCard(isWallet: boolean): (card: SaveCardBody) => Promise<unknown> {
  const { key: form } = useRoute();
  const register = useWalletOpening();
  const { mutateAsync: save } = useSaveCardMutation();

  const openWallet = () =>
    register().then(
      () => true,
      (error) => {
        showActivationFailure(error);
        return false;
      },
    );

  /** Without an answer, the list of cards tells whether the card is there. */
  const isListed = ({ cardNumber }: SaveCardBody) =>
    fetchAnswer(savedCards).then(
      (cards) => cards.some((saved) => isSameNumber(saved, cardNumber)),
      () => false,
    );

  const send = async (card: SaveCardBody) => {
    try {
      const { data } = await save(card);
      return bankStepOf(data);
    } catch (error) {
      const refusal = walletRefusal(error);
      if (!refusal && (await isListed(card))) return {};
      const isKnown = refusal?.error?.code === CardResponseEnum.CARD_ALREADY_EXIST;
      Toast.show({
        text: translate(isKnown ? 'wallet.addCard.error.cardExist' : 'wallet.addCard.error'),
      });
      return undefined;
    }
  };

  /** Closes the page from which the card was sent, if it is still there. */
  const finish = (page: string | undefined) => {
    const merchant = currentMerchant.read();
    paymentTypeAddedEvent(merchant, true, PaymentEventEnum.savedCreditCard, isWallet);
    void refreshCards();
    dropPages(page);
  };

  const askBank = (card: SaveCardBody, { base64 = '', invoiceId }: BankStepAnswer[number]) => {
    let isSaved = false;
    const complete = async () => {
      if (isSaved) return;
      const names = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
      const answer = await send({
        ...card,
        invoiceId: invoiceId ?? null,
        section: getSection(names),
      });
      if (!answer) return;
      isSaved = true;
      finish(bankPage);
      cardAddedEvent({ page: 'WalletAddCard', cardRegisteredToVeskopay: true });
    };
    // The page says more than once that people are done.
    const completeOnce = oneAtATime();
    const bankPage = openAbove('WalletBankVerification', {
      // Each byte is one character of the page.
      html: attempt(() => atob(base64)) ?? '',
      onPaymentSuccess: () => void completeOnce(() => saveOnce(() => behindVeil(complete))),
    });
    dropPages(form);
  };

  const start = async (card: SaveCardBody, isStillHere: () => boolean) => {
    if (!isWallet && !(await openWallet())) return;
    // Who has left has called it off: no bank asks them for this card wherever they are by now.
    if (!isStillHere()) return;
    const answer = await send(card);
    if (!answer) return;
    if (!answer.base64) finish(form);
    else if (isStillHere()) askBank(card, answer);
  };
  return (card) => saveOnce(() => behindVeil((isStillHere) => start(card, isStillHere)));
}
