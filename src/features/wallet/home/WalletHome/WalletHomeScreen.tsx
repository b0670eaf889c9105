import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useTranslate } from '#/i18n/translate';
import { openAppSettings } from '#/platform/position';
import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useOnFocus } from '#/ui/Screen/useOnFocus';

import { latestOf, useLatestActivities } from '../../data/walletActivities';
import { KYCStatus, WalletType } from '../../data/walletEnums';
import { useWalletNotificationUnviwedCountQuery } from '../../data/walletNotifications';
import { findWallet, useGetWalletListQuery } from '../../data/walletList';
import { addMoneyBottomSheetViewEvent } from '../../topUp/fundingEvents';
import {
  clickCampaignsAllEvent,
  clickNotificationEvent,
  clickProfileEvent,
  clickSendMoneyEvent,
  clickTopupEvent,
  clickVeskoMoneyEvent,
  viewHomeEvent,
} from '../walletHomeEvents';
import { sendMoneyBottomSheetViewEvent } from '../../transfer/transferEvents';
import { SendMoneyBottomSheet } from '../WalletSheets/SendMoneyBottomSheet';
import { TopUpBottomSheet } from '../WalletSheets/TopUpBottomSheet';
import { compareBalance } from './compareBalance';
import { useNotificationPermission } from './useNotificationPermission';
import { useTriesInFront } from './useTriesInFront';
import { useSplitWhileOpen } from './useSplitWhileOpen';
import { WalletHomeView } from './WalletHomeView';

const PAGE = 'WalletHome';

export function WalletHomeScreen() {
  const translate = useTranslate();
  const isFocused = useIsFocused();
  const { notificationPermission, requestNotificationPermission } = useNotificationPermission();
  const { data: unviewed, refetch: countUnviewed } = useWalletNotificationUnviwedCountQuery();
  // While the list is asked for, the last answer doesn't count.
  const wallets = useGetWalletListQuery();
  const isPending = wallets.isFetching;
  const list = isPending || wallets.isError ? undefined : wallets.data;
  const wallet = findWallet(list, WalletType.Wallet);
  const loyalty = findWallet(list, WalletType.VeskoMoney);
  const kycStatus = list?.kycLevel ?? KYCStatus.NotJoined;

  const activities = useLatestActivities();
  const rows = latestOf(activities.data);

  useSplitWhileOpen();

  const refresh = () => {
    void countUnviewed({ cancelRefetch: false });
    void wallets.refetch({ cancelRefetch: false });
    if (activities.isFetched) void activities.refetch({ cancelRefetch: false });
  };
  // Nobody has asked for these tries, so nobody has to wait for them.
  const isTrying = useTriesInFront([wallets, activities], refresh);
  useVeil(!isTrying && (isPending || activities.isLoading));

  const lastView = useRef('');
  useOnFocus(() => {
    lastView.current = '';
    refresh();
  });

  const look = useEffectEvent(() => {
    if (wallet && isFocused) compareBalance(wallet);
  });
  useEffect(() => look(), [list, isFocused]);

  /** The answers come one by one, and some twice: each look at the page is reported once, and what changes then. */
  const reportView = useEffectEvent(() => {
    if (!isFocused || !list?.results?.length || !list.kycLevel || !rows) return;
    const view = {
      accountNumber: wallet?.number,
      walletBalance: wallet?.totalBalance,
      veskoMoneyBalance: loyalty?.totalBalance,
      activityCount: rows.length,
      kycLevel: list.kycLevel,
    };
    const text = JSON.stringify(view);
    if (text !== lastView.current) viewHomeEvent(view);
    lastView.current = text;
  });
  const isComplete = list !== undefined && !activities.isFetching;
  useEffect(() => {
    if (isComplete) reportView();
  }, [isComplete, list, rows]);

  const openNotifications = () => {
    clickNotificationEvent(unviewed?.result);
    if (notificationPermission) return navigationRef.navigate('WalletNotification');
    Popup.ask({
      topIcon: 'notification',
      title: translate('wallet.notification.permission.title'),
      description: translate('wallet.notification.permission.description'),
      primaryButtonText: translate('wallet.notification.permission.settings'),
      onPressPrimaryButton: () => {
        void openAppSettings();
        void requestNotificationPermission();
      },
      secondaryButtonText: translate('wallet.notification.permission.cancel'),
    });
  };
  useHeader({
    isDefaultHeader: false,
    themeColor: 'brand-red',
    backIconSource: 'notification',
    backIconBadgeCount: unviewed?.result,
    onPressGoBack: openNotifications,
    middleIcon: { source: 'veskopay', color: 'BW-white' },
    actions: [
      {
        source: 'user_circle',
        onPress: () => {
          clickProfileEvent();
          navigationRef.navigate('WalletAccount');
        },
      },
    ],
  });

  return (
    <WalletHomeView
      kycStatus={kycStatus}
      walletInfo={wallet}
      loyaltyInfo={loyalty}
      isPendingWalletsInfo={isPending}
      isUnknown={wallets.isError && !isPending}
      walletActivities={rows}
      handleOnTopUpPress={() => {
        clickTopupEvent(wallet?.totalBalance);
        CustomBottomSheet.show({
          snapPoints: ['40%'],
          scrollable: true,
          children: (
            <TopUpBottomSheet walletKycLevel={list?.kycLevel} walletNumber={wallet?.number ?? ''} />
          ),
        });
        addMoneyBottomSheetViewEvent({ page: PAGE });
      }}
      handleIntraPress={() => {
        clickSendMoneyEvent(wallet?.totalBalance);
        sendMoneyBottomSheetViewEvent({ page: PAGE });
        CustomBottomSheet.show({
          snapPoints: ['30%'],
          scrollable: true,
          children: <SendMoneyBottomSheet walletKycLevel={list?.kycLevel} />,
        });
      }}
      onPressVeskoMoney={() => {
        clickVeskoMoneyEvent(loyalty?.totalBalance);
        navigationRef.navigate('WalletVeskoMoney');
      }}
      onPressAllCampaigns={() => {
        clickCampaignsAllEvent();
        navigationRef.navigate('WalletMainTab', { screen: 'WalletCampaigns' });
      }}
    />
  );
}
