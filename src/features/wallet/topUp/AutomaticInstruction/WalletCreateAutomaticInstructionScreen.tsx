import { useTranslate } from '#/i18n/translate';
import { useAnswer } from '#/services/http/answerQuery';
import { useForm } from '#/ui/Form/useForm';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { retryMissing } from '#/ui/Query/retryMissing';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import {
  automaticInstruction,
  useWalletCreateAutomaticInstructionMutation,
  useWalletDeleteAutomaticInstructionMutation,
  useWalletUpdateAutomaticInstructionMutation,
} from '../../data/automaticInstruction';
import { useCardListQuery } from '../../data/bankCards';
import { WalletType } from '../../data/walletEnums';
import {
  instructionBody,
  type InstructionForm,
  instructionRules,
  isAsAsked,
  startingCard,
} from '../../rules/automaticInstruction';
import { savedOptions } from '../../rules/cardOptions';
import { useOpeningWallet } from '../../useOpeningWallet';
import { useChangeInstruction } from './useChangeInstruction';
import { WalletCreateAutomaticInstructionView } from './WalletCreateAutomaticInstructionView';

/** Makes the instruction that loads the wallet by itself; with its id, changes or deletes it. */
export function WalletCreateAutomaticInstructionScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'WalletCreateAutomaticInstruction'>();
  const { id } = params;
  const cardList = useCardListQuery({ enabled: true });
  const cards = cardList.data ?? [];
  const { wallet, isError, ask } = useOpeningWallet(WalletType.Wallet);
  const known = useAnswer(automaticInstruction);
  const instruction = id !== undefined && known?.id === id ? known : undefined;
  const { mutateAsync: create } = useWalletCreateAutomaticInstructionMutation();
  const { mutateAsync: update } = useWalletUpdateAutomaticInstructionMutation();
  const { mutateAsync: remove } = useWalletDeleteAutomaticInstructionMutation({
    instructionId: id,
  });
  const change = useChangeInstruction();
  useVeil(cardList.isLoading);

  const cardOf = ({ selectedCardId }: InstructionForm) =>
    cards.find((card) => String(card.id) === selectedCardId);

  const form = useForm<InstructionForm>({
    initial: {
      selectedCardId: '',
      minAmount: String(instruction?.minimumBalance ?? 0),
      topUpAmount: String(instruction?.topupAmount ?? 0),
    },
    rules: instructionRules(),
    onSubmit: (values) => {
      const card = cardOf(values);
      if (!card) return;
      const body = instructionBody(values, card, wallet?.number);
      return change({
        send: () => (id === undefined ? create(body) : update({ id, ...body })),
        isMade: (now) => isAsAsked(now, body),
      });
    },
  });

  // The first list chooses a card. Later ones leave people's choice alone.
  const firstChoice = startingCard(cards, instruction?.cardToken);
  if (form.values.selectedCardId === '' && firstChoice) {
    form.set({ selectedCardId: String(firstChoice.id) });
  }

  const askToDelete = () =>
    Popup.ask({
      title: t('wallet.createAutomaticInstruction.popupTitle'),
      description: t('wallet.createAutomaticInstruction.popupDescription'),
      primaryButtonText: t('wallet.createAutomaticInstruction.primaryButtonText'),
      onPressPrimaryButton: () =>
        void change({ send: () => remove({}), isMade: (now) => now?.id !== id }),
      secondaryButtonText: t('wallet.createAutomaticInstruction.secondaryButtonText'),
    });
  useHeader({ actions: instruction && [{ source: 'trash', onPress: askToDelete }] });

  const card = cardOf(form.values);
  const retry = retryMissing([{ data: wallet, isError, refetch: ask }, cardList]);
  if (retry) return <FailedPage onRetry={retry} />;
  return (
    <WalletCreateAutomaticInstructionView
      form={form}
      cardName={card && savedOptions([card])[0]?.name}
      isWalletKnown={wallet !== undefined}
      onChooseCard={() =>
        navigation.navigate('WalletCardList', {
          selectedCardId: form.values.selectedCardId,
          unSavedCardList: [],
          mustSavedCard: true,
          cbCardSelectionInfo: ({ selectedCardId }) => form.set({ selectedCardId }),
        })
      }
    />
  );
}
