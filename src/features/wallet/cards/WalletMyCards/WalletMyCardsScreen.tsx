import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { WalletTabParamList } from '#/app/navigation/routeParameters';
import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { behindVeil, useShortVeil, useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { useCardListQuery } from '../../data/bankCards';
import { useVeskopayCardListQuery } from '../../data/virtualCard';
import { useWalletPaymentSettings } from '../../data/walletAccount';
import { KYCStatus } from '../../data/walletEnums';
import { levelOf, useGetWalletListQuery } from '../../data/walletList';
import { virtualCardItem } from '../../rules/myCards';
import { WalletMyCardsView } from './WalletMyCardsView';

/** The wallet's own cards, and the bank cards that are saved in it. */
export function WalletMyCardsScreen() {
  const t = useTranslate();
  const { params } = useRoute<RouteProp<WalletTabParamList, 'WalletMyCards'>>();
  const isFocused = useIsFocused();
  const settings = useWalletPaymentSettings();
  const isVeskopayCardsEnabled = settings.data?.virtualCardEnable === true;
  const bankCards = useCardListQuery({ enabled: true });
  const virtualCards = useVeskopayCardListQuery({ enabled: isVeskopayCardsEnabled });
  const { data: wallets, refetch: readWallets } = useGetWalletListQuery();
  const [isVeskopayCards, setIsVeskopayCards] = useState(true);
  useVeil([settings, bankCards, virtualCards].some(({ isLoading }) => isLoading));
  useShortVeil([bankCards, virtualCards].some(({ isFetching, isError }) => isFetching && !isError));

  // A side that people have chosen since stays, although the page is opened in the same way again.
  const givenSide = params?.isVeskopayCards;
  const [followedSide, setFollowedSide] = useState<boolean>();
  if (givenSide !== undefined && givenSide !== followedSide) {
    setFollowedSide(givenSide);
    setIsVeskopayCards(givenSide);
  }

  const refresh = useEffectEvent(() => {
    void bankCards.refetch({ cancelRefetch: false });
    if (isVeskopayCardsEnabled) void virtualCards.refetch({ cancelRefetch: false });
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused, isVeskopayCardsEnabled]);

  const askForIdentity = () =>
    Popup.ask({
      title: t('wallet.virualCard.kycTitle'),
      description: t('wallet.virualCard.kycText'),
      buttonGrid: 'vertical',
      primaryButtonText: t('common.ok'),
      onPressPrimaryButton: () =>
        navigationRef.navigate('WalletKycForm', {
          onPressNavigate: () =>
            navigationRef.navigate('WalletMainTab', {
              screen: 'WalletMyCards',
              params: { isVeskopayCards: true },
            }),
        }),
      secondaryButtonText: t('common.cancel'),
    });

  /** The service itself refuses people whom it doesn't know well enough: without their level, it decides. */
  const [createVirtualCard] = useOneAtATime(() =>
    behindVeil(async (isStillHere) => {
      const isEnough = (level = KYCStatus.NotJoined) => level >= KYCStatus.KYCFormFilled;
      // People may just have proved who they are.
      const list = isEnough(levelOf(wallets)) ? wallets : (await readWallets()).data;
      if (!isStillHere()) return;
      if (list && !isEnough(levelOf(list))) askForIdentity();
      else navigationRef.navigate('WalletAddVeskopayCard');
    }),
  );

  const isVirtualSide = isVeskopayCardsEnabled && isVeskopayCards;
  const shown = isVirtualSide ? virtualCards : bankCards;
  return (
    <WalletMyCardsView
      cardList={bankCards.data}
      veskopayCardList={
        virtualCards.data === undefined
          ? undefined
          : (virtualCards.data?.results?.flatMap(virtualCardItem) ?? [])
      }
      onRetry={!shown.data && shown.isError ? shown.refetch : undefined}
      isVeskopayCards={isVirtualSide}
      isVeskopayCardsEnabled={isVeskopayCardsEnabled}
      onToggle={setIsVeskopayCards}
      onCreateVirtualCard={createVirtualCard}
    />
  );
}
