import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { settle } from '#/services/http/answer';
import { changeAnswer, fetchAnswer } from '#/services/http/answerQuery';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { useHeader } from '#/ui/Header/useHeader';
import { Icon } from '#/ui/Icon/Icon';
import { useVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useOnFocus } from '#/ui/Screen/useOnFocus';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import {
  notificationList,
  useWalletNotificationDelete,
  useWalletNotificationListQuery,
  type WalletNotificationEntry,
} from '../../data/walletNotifications';
import {
  walletNotificationDeletedEvent,
  walletNotificationsPageViewEvent,
} from '../notificationEvents';
import { openNotification } from './openNotification';
import { Action, WalletNotificationView } from './WalletNotificationView';

/** The messages of the wallet service. */
export function WalletNotificationScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletNotification'>();
  const query = useWalletNotificationListQuery();
  const { data: list, isError, isLoading, isFetching, isFetchedAfterMount, refetch } = query;
  const [isDelete, setIsDelete] = useState(false);
  const [chosen, setChosen] = useState<string[]>([]);
  // What has gone meanwhile can't be deleted again.
  const selection = chosen.filter((chosenId) => list?.some(({ id }) => id === chosenId));
  const [open] = useOneAtATime(openNotification);
  useVeil(isLoading);

  // What was read meanwhile shows as read.
  useOnFocus(() => void refetch({ cancelRefetch: false }));

  useWhen(!isFetching && isFetchedAfterMount, () => {
    if (list) walletNotificationsPageViewEvent(list.length);
  });

  const { mutateAsync: sendDeletion } = useWalletNotificationDelete();
  const [deleteSelected] = useOneAtATime(async () => {
    Popup.showLoading();
    const isLeft = ({ id }: WalletNotificationEntry) => !selection.includes(id);
    const areGone = async () => (await fetchAnswer(notificationList)).every(isLeft);
    const isDeleted = await settle<unknown>(() => sendDeletion({ ids: selection }), areGone).then(
      () => true,
      () => false,
    );
    Popup.hideLoading();
    Popup.hide();
    if (!isDeleted) return Toast.show({ text: t('BE.unExpectedError') });
    changeAnswer(notificationList, (all) => all.filter(isLeft));
    setIsDelete(false);
    setChosen([]);
    Toast.show({ text: t('common.success.delete'), icon: 'check_circle' });
    walletNotificationDeletedEvent(selection.length === list?.length);
  });
  const confirmDeletion = () => {
    if (selection.length === 0) return;
    Popup.show({
      title: t('wallet.notification.popup.title'),
      description: t('wallet.notification.popup.description'),
      primaryButtonText: t('common.more'),
      onPressPrimaryButton: deleteSelected,
      secondaryButtonText: t('common.cancel'),
      onPressSecondaryButton: () => Popup.hide(),
    });
  };

  const deleteControl = isDelete ? (
    <Action text={t('common.delete')} onPress={confirmDeletion} />
  ) : (
    <Icon source="trash" color="brand-red" onPress={() => setIsDelete(true)} />
  );
  useHeader({
    title: t('wallet.notification'),
    themeColor: 'brand-red',
    middleRight: list?.length ? deleteControl : undefined,
  });

  if (!list) return isError && <FailedPage onRetry={refetch} />;
  if (list.length === 0) {
    return (
      <EmptyPage
        icon={{ source: 'notification', size: 48 }}
        title={t('wallet.notification.empty.title')}
        description={t('wallet.notification.empty.description')}
        button={{
          size: 'large',
          color: 'primary',
          text: t('common.ok'),
          onPress: () => navigation.goBack(),
        }}
      />
    );
  }
  return (
    <WalletNotificationView
      isDelete={isDelete}
      walletNotificationList={list}
      selectNotification={selection}
      onPressNotification={open}
      onLongPressNotification={(id) => {
        setIsDelete(true);
        setChosen([id]);
      }}
      onChangeSelectNotification={(id) =>
        setChosen(
          selection.includes(id) ? selection.filter((one) => one !== id) : [...selection, id],
        )
      }
      onPressSelectAll={() => setChosen(selection.length > 0 ? [] : list.map(({ id }) => id))}
      onPressOver={() => setIsDelete(false)}
    />
  );
}
