import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useBasketQuery } from '#/features/basket/data/basket';
import { useTranslate } from '#/i18n/translate';
import { MPWebView } from '#/platform/masterpass';
import type { NativeView } from '#/platform/masterpass.types';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { dropRoutes } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import type { AddOrderRequest, AddOrderResult } from '../data/addOrder';
import { orderLock } from '../data/orderLock';
import { readPaymentConfig } from '../data/paymentChoice';
import { fetchMasterpass3dInit } from '../Masterpass/masterpassToken';
import { paidBy } from '../Masterpass/paying';
import { useMasterpass } from '../Masterpass/useMasterpass';
import { purchaseEvent } from '../purchaseEvents';
import { useAbandonment } from '../useAbandonment';
import { useDeliveryAddress } from '../useDeliveryAddress';
import { useNetworkOrder } from '../useNetworkOrder';

/** In milliseconds: the SDK finds its view only once it has been drawn. */
const VIEW_IS_DRAWN = 500;

/** The card network's own page for the bank's question. The order goes out from here. */
export function NetworkVerification() {
  const t = useTranslate();
  const { params } = useScreen<'BankVerification'>();
  const { payment, mpPaymentToken, paymentReferenceId = '', onBackPress } = params;
  const { start3DValidation } = useMasterpass();
  const placeOrder = useNetworkOrder('BankVerification');
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId } = useSalesChannelId();
  const { data: cart } = useBasketQuery({ channel: salesChannelId }, false);
  const { selected: address } = useDeliveryAddress();
  const page = useRef<{ handle: () => NativeView }>(null);
  const step = useAbandonment(onBackPress);

  const verify = async () => {
    const begun = await fetchMasterpass3dInit(paymentReferenceId).catch(() => undefined);
    if (!begun) {
      Toast.show({ text: t('BE.unExpectedError') });
      return undefined;
    }
    await new Promise((resolve) => setTimeout(resolve, VIEW_IS_DRAWN));
    if (step.isOver()) return undefined;
    const view = page.current?.handle() ?? null;
    const isPassed = await start3DValidation(view, mpPaymentToken, begun);
    return isPassed ? begun.paymentId : undefined;
  };

  const reportPurchase = (
    { order }: AddOrderResult,
    { order: { preOrderId } }: AddOrderRequest,
  ) => {
    const checkout = readPaymentConfig();
    const addressType = address?.type;
    purchaseEvent({ merchant, isLoggedIn, cart, checkout, order, addressType, preOrderId });
  };

  const start = useEffectEvent(async () => {
    const paymentId = await verify();
    if (!paymentId || !payment) {
      if (!step.isOver()) dropRoutes('BankVerification');
      return;
    }
    // Whoever has left after the bank's question was answered has paid all the same.
    step.finish();
    orderLock.take();
    await placeOrder(
      paidBy(payment, { token: String(paymentId), is3DSecure: true }),
      reportPurchase,
    );
  });
  useEffect(() => void start(), []);

  return <MPWebView ref={page} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
