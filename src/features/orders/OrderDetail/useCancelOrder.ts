import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { behindVeil } from '#/ui/Loading/veil';
import { Popup } from '#/ui/Popup/Popup';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { type Order, refreshOrders, useCancelOrderMutation } from '../data/order';

/** Asks whether to cancel the order, and does it. There is nothing to press while it can't be cancelled. */
export function useCancelOrder(order: Order): (() => void) | undefined {
  const t = useTranslate();
  const { navigation } = useScreen<'OrderDetail'>();
  const { salesChannelId } = useSalesChannelId();

  const [isCancelled, setIsCancelled] = useState(false);

  const cancelOrder = useCancelOrderMutation(({ isSuccess }) => {
    if (!isSuccess) {
      Toast.show({ text: t('orderDetail.cancelOrderError') });
    } else {
      setIsCancelled(true);
      Toast.show({ text: t('orderDetail.cancelOrderSuccess') });
      if (navigation.isFocused()) navigation.goBack();
    }
    refreshOrders();
  });

  const [cancel, isRunning] = useOneAtATime(() =>
    behindVeil(() => cancelOrder({ orderId: order.orderId, channel: salesChannelId })),
  );

  if (!order.isCancelable || !order.isScheduled || isRunning || isCancelled) return undefined;

  return () =>
    Popup.ask({
      title: t('orderDetail.cancelOrderTitle'),
      description: t('orderDetail.cancelOrderDescription'),
      buttonGrid: 'horizontal',
      primaryButtonText: t('common.approve'),
      onPressPrimaryButton: cancel,
      secondaryButtonText: t('common.cancel'),
    });
}
