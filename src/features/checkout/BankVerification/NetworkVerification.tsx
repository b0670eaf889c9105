import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MPWebView } from '#/platform/masterpass';
import type { NativeView } from '#/platform/masterpass.types';
import { dropRoutes } from '#/services/navigation/navigationRef';
import { useVeil } from '#/ui/Loading/veil';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { fetchMasterpass3dInit } from '../Masterpass/masterpassToken';
import { showPaymentFault } from '../Masterpass/paying';
import { useMasterpass } from '../Masterpass/useMasterpass';
import { useNetworkStep } from '../useNetworkStep';

/** In milliseconds: the SDK finds its view only once it has been drawn. */
const VIEW_IS_DRAWN = 500;

/** The card network's own page for the bank's question. It goes in every outcome. */
export function NetworkVerification() {
  const t = useTranslate();
  const { params } = useScreen<'BankVerification'>();
  const { mpPaymentToken, paymentReferenceId = '', onPaymentSuccess, onBackPress } = params;
  const { start3DValidation } = useMasterpass();
  const page = useRef<{ handle: () => NativeView }>(null);
  const { ask, isLeft } = useNetworkStep(onBackPress);
  const [isBegun, setIsBegun] = useState(false);
  useVeil(!isBegun);

  const verify = async () => {
    const begun = await fetchMasterpass3dInit(paymentReferenceId).catch(() => undefined);
    setIsBegun(true);
    if (!begun) {
      Toast.show({ text: t('BE.unExpectedError') });
      return undefined;
    }
    await new Promise((resolve) => setTimeout(resolve, VIEW_IS_DRAWN));
    if (isLeft()) return undefined;
    const view = page.current?.handle() ?? null;
    await start3DValidation(view, mpPaymentToken, begun);
    return begun.paymentId;
  };

  const goOn = async (paymentId: unknown) => {
    // Whoever has left after the bank's question was answered has paid all the same.
    if (paymentId) await onPaymentSuccess?.(String(paymentId));
    if (!isLeft()) dropRoutes('BankVerification');
  };
  const giveUp = (error: unknown) => {
    if (isLeft()) return;
    showPaymentFault(error);
    dropRoutes('BankVerification');
  };
  useOnOpen(() => void ask(verify, goOn, giveUp));

  return <MPWebView ref={page} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
