import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { behindVeil, useVeil } from '#/ui/Loading/veil';
import { retryMissing } from '#/ui/Query/retryMissing';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { onePressAtATime } from '#/ui/Touchable/onePressAtATime';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import {
  changeVirtualCard,
  useVeskopayCardInfoQuery,
  useWalletVirtualCardSetStatusMutation,
} from '../../data/virtualCard';
import { latestOf, useLatestActivities } from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import { cardDetailForm } from '../../rules/virtualCard';
import { useOpeningWallet } from '../../useOpeningWallet';
import { WalletVeskopayCardDetailsView } from './WalletVeskopayCardDetailsView';

/** Whoever goes back and opens the card again can't switch it while the first change is on its way. */
const switchOnce = onePressAtATime();

/** The virtual card: what it may spend, and whether it works. */
export function WalletVeskopayCardDetailsScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'WalletVeskopayCardDetails'>();
  const { id, name, cardNumber, details } = params.veskopayCard;
  const { wallet, isError, ask } = useOpeningWallet(WalletType.Wallet);
  const number = wallet?.number;
  const activities = useLatestActivities();
  const card = useVeskopayCardInfoQuery(id);
  const { data: info, isLoading, refetch } = card;
  const { mutateAsync: setStatus } = useWalletVirtualCardSetStatusMutation({
    isActive: info?.isActive,
  });
  /** Where the switch stands while its change is on its way. */
  const [asked, setAsked] = useState<boolean>();
  useVeil(activities.isLoading || isLoading);

  useOnFocus(() => void refetch({ cancelRefetch: false }));

  const switchTo = async (isActive: boolean) => {
    setAsked(isActive);
    const send = () => setStatus({ walletNumber: number, cardNo: id });
    await changeVirtualCard(id, { isActive }, send).catch(() => {
      Toast.show({ text: t('common.error') });
      // Somebody may have switched it on another phone.
      void refetch();
    });
    setAsked(undefined);
  };

  /** The card's own settings go to the next page, too: it sends them back with the new limit. */
  const openLimit = () => {
    if (!info) return;
    navigation.navigate('WalletVirtualTransactionLimit', {
      cardDetailForm: cardDetailForm(id, number, info),
    });
  };

  const retry = retryMissing([card, { data: wallet, isError, refetch: ask }]);
  if (retry) return <FailedPage onRetry={retry} />;
  return (
    <WalletVeskopayCardDetailsView
      cardName={name}
      cardNumber={cardNumber}
      details={details}
      walletBalance={wallet?.totalBalance}
      walletActivities={latestOf(activities.data)}
      onRetryActivities={retryMissing([activities])}
      limit={info && cardDetailForm(id, number, info).maxAmount}
      isActive={asked ?? (info && info.isActive === true)}
      handlePressTransactionLimit={openLimit}
      onPressActive={(isActive) => void switchOnce(() => behindVeil(() => switchTo(isActive)))}
    />
  );
}
