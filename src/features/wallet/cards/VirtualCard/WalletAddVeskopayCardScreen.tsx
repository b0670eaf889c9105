import { useRoute } from '@react-navigation/native';

import { useTranslate } from '#/i18n/translate';
import { settle } from '#/services/http/answer';
import { fetchAnswer } from '#/services/http/answerQuery';
import { dropPages } from '#/services/navigation/navigationRef';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useCreateVeskopayCardMutation, virtualCards } from '../../data/virtualCard';
import { failureText } from '../../data/walletCall';
import { WalletType } from '../../data/walletEnums';
import { useOpeningWallet } from '../../useOpeningWallet';
import { WalletAddVeskopayCardView } from './WalletAddVeskopayCardView';

/** Whoever goes back while the card is being made can open the page again, but not ask for a second one. */
const createOnce = onePressAtATime();

export function WalletAddVeskopayCardScreen() {
  const t = useTranslate();
  const { key: page } = useRoute();
  const { wallet, isError, ask } = useOpeningWallet(WalletType.Wallet);
  const { mutateAsync: create } = useCreateVeskopayCardMutation();

  const createCard = (walletNumber: string) =>
    createOnce(async () => {
      const body = {
        walletNumber,
        accountType: '1',
        currencyCode: 'TRY',
        productCode: 'SANAL',
      } as const;
      // Without an answer, the list of cards tells what has become of it.
      const isThere = async () => !!(await fetchAnswer(virtualCards))?.results?.length;
      const failure = await behindVeil(() =>
        failureText(
          settle<unknown>(() => create(body), isThere),
          t('wallet.intra.somethingWentWrong'),
        ),
      );
      Toast.show({ text: failure ?? t('wallet.addVeskopayCard.success') });
      dropPages(page);
    });

  const number = wallet?.number;
  if (!wallet && isError) return <FailedPage onRetry={ask} />;
  return (
    <WalletAddVeskopayCardView
      createVeskopayCardMutation={number ? () => void createCard(number) : undefined}
    />
  );
}
