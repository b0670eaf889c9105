import { useRoute } from '@react-navigation/native';

import { useTranslate } from '#/i18n/translate';
import { hasNoAnswer } from '#/services/http/answer';
import { dropPages } from '#/services/navigation/navigationRef';
import { oneAtATime } from '#/services/oneAtATime';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useCreateVeskopayCardMutation, useVeskopayCardListQuery } from '../../data/virtualCard';
import { walletFailure } from '../../data/walletCall';
import { WalletType } from '../../data/walletEnums';
import { useOpeningWallet } from '../../useOpeningWallet';
import { WalletAddVeskopayCardView } from './WalletAddVeskopayCardView';

/** Whoever goes back while the card is being made can open the page again, but not ask for a second one. */
const createOnce = oneAtATime();

export function WalletAddVeskopayCardScreen() {
  const t = useTranslate();
  const { key: page } = useRoute();
  const { wallet, isError, ask } = useOpeningWallet(WalletType.Wallet);
  const { mutateAsync: create } = useCreateVeskopayCardMutation();
  const { refetch: readCards } = useVeskopayCardListQuery({ enabled: false });

  /** Says what has become of the card. Without an answer, the list of cards tells. */
  const createCard = async (walletNumber: string): Promise<string> => {
    const created = t('wallet.addVeskopayCard.success');
    try {
      await create({
        walletNumber,
        accountType: '1',
        currencyCode: 'TRY',
        productCode: 'SANAL',
      });
      return created;
    } catch (error) {
      if (hasNoAnswer(error) && (await readCards()).data?.results?.length) return created;
      return walletFailure(error).data?.message || t('wallet.intra.somethingWentWrong');
    }
  };

  const number = wallet?.number;
  if (!wallet && isError) return <FailedPage onRetry={ask} />;
  return (
    <WalletAddVeskopayCardView
      createVeskopayCardMutation={
        number
          ? () =>
              void createOnce(async () => {
                const text = await behindVeil(() => createCard(number));
                Toast.show({ text });
                dropPages(page);
              })
          : undefined
      }
    />
  );
}
