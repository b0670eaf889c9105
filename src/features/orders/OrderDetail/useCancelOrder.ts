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

  const { mutateAsync, data: answer } = useCancelOrderMutation((result) => {
    if (!result.isSuccess) {
      Toast.show({ text: t('orderDetail.cancelOrderError') });
    } else {
      Toast.show({ text: t('orderDetail.cancelOrderSuccess') });
      if (navigation.isFocused()) navigation.goBack();
    }
    refreshOrders();
  });

  const [cancel, isRunning] = useOneAtATime(() =>
    // The call says itself that it has failed.
    behindVeil(() =>
      mutateAsync({ orderId: order.orderId, channel: salesChannelId }).catch(() => undefined),
    ),
  );

  const isDone = isRunning || answer?.data?.isSuccess;
  if (!order.isCancelable || !order.isScheduled || isDone) return undefined;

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
