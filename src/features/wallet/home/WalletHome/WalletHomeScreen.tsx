/*
 * Gathers the balances, the latest activities and the count of unviewed notifications, and hands
 * them with the press handlers to WalletHomeView. The three queries are kept up together: failed
 * ones are tried again while the page is in front, and they are refetched when it is seen again.
 * Two effects follow the answers: one compares the balance with the stored one, the other reports
 * the page view and remembers its text in a ref, so that equal answers are not reported twice. The
 * press handlers send their analytics event and then navigate or open a popup or a bottom sheet.
 */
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
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';

import { latestOf, useLatestActivities } from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import { useWalletNotificationUnviwedCountQuery } from '../../data/walletNotifications';
import { findWallet, levelOf, useBalances } from '../../data/walletList';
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
  const unviewedCount = useWalletNotificationUnviwedCountQuery();
  const unviewed = unviewedCount.data;
  const { wallets, isBalanceKnown } = useBalances();
  const list = wallets.data;
  const wallet = findWallet(list, WalletType.Wallet);
  const loyalty = findWallet(list, WalletType.VeskoMoney);

  const activities = useLatestActivities();
  const rows = latestOf(activities.data);

  // Sets the shared merchant to Split on mount and puts the earlier one back when the parent
  // navigator is left by a back action.
  useSplitWhileOpen();

  // isLoading is true only for a first load, so a later refetch leaves the page uncovered. The
  // notification count never holds the page back.
  useVeil(wallets.isLoading || activities.isLoading);
  // A failed query is asked again after ten seconds in front; each new failure starts that pause
  // anew.
  useTriesInFront([unviewedCount, wallets, activities]);
  useWhenSeenAgain(() => {
    // The activities join only once a first fetch of theirs has ended, well or badly; before that
    // there is nothing to renew.
    const asked = [unviewedCount, wallets, ...(activities.isFetched ? [activities] : [])];
    // With cancelRefetch false, a request that is already under way is kept instead of being
    // dropped and sent again.
    asked.forEach(({ refetch }) => void refetch({ cancelRefetch: false }));
  });

  const lastView = useRef('');
  // Forgetting the last report on focus lets a new visit be reported even when its figures are the
  // same as before.
  useOnFocus(() => void (lastView.current = ''));

  const look = useEffectEvent(() => {
    // Nothing is compared or stored while another page is in front. If 100 was stored and the
    // balance becomes 150 meanwhile, the toast about 50 waits for the return; the store then holds
    // 150, so the next look says nothing.
    if (wallet && isFocused) compareBalance(wallet);
  });
  useEffect(() => look(), [list, isFocused]);

  /** The answers come one by one, and some twice: each look at the page is reported once, and what changes then. */
  const reportView = useEffectEvent(() => {
    // An empty list of wallets or a missing level sends no report. Rows must have been answered,
    // but an empty array passes and is reported as an activityCount of 0.
    if (!isFocused || !list?.results?.length || !list.kycLevel || !rows) return;
    const view = {
      accountNumber: wallet?.number,
      walletBalance: wallet?.totalBalance,
      veskoMoneyBalance: loyalty?.totalBalance,
      activityCount: rows.length,
      kycLevel: list.kycLevel,
    };
    // The view is a new object on each call, so its text is compared instead of its identity.
    const text = JSON.stringify(view);
    if (text !== lastView.current) viewHomeEvent(view);
    lastView.current = text;
  });
  // Waiting for both fetches keeps a fresh balance from being reported beside rows that are about
  // to be replaced.
  const isComplete = !wallets.isFetching && !activities.isFetching;
  useEffect(() => {
    if (isComplete) reportView();
  }, [isComplete, list, rows]);

  const openNotifications = () => {
    clickNotificationEvent(unviewed?.result);
    // The notifications open only with the phone's permission; otherwise the popup offers the way
    // to the settings.
    if (notificationPermission) return navigationRef.navigate('WalletNotification');
    Popup.ask({
      topIcon: 'notification',
      title: translate('wallet.notification.permission.title'),
      description: translate('wallet.notification.permission.description'),
      primaryButtonText: translate('wallet.notification.permission.settings'),
      onPressPrimaryButton: () => {
        void openAppSettings();
        // This shows no prompt: it reads the permission once more, without waiting for the
        // settings. What the user changes there is picked up when the app comes back.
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

  // While the balance isn't known, wallets.isError chooses between the two flags: no error means
  // pending, an error means unknown. They are never both true.
  return (
    <WalletHomeView
      kycStatus={levelOf(list)}
      walletInfo={wallet}
      loyaltyInfo={loyalty}
      isPendingWalletsInfo={!isBalanceKnown && !wallets.isError}
      isUnknown={!isBalanceKnown && wallets.isError}
      walletActivities={rows}
      // What has just moved would be missing there, as if it hadn't.
      onRetryActivities={
        !isBalanceKnown && activities.isRefetchError ? activities.refetch : undefined
      }
      handleOnTopUpPress={() => {
        clickTopupEvent(wallet?.totalBalance);
        // The sheet gets the level and the number as they are at the press; a later answer doesn't
        // change the props of a sheet that is already open.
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
