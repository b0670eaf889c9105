import { useRef, useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import type { NativeView } from '#/platform/masterpass.types';
import { dropRoutes } from '#/services/navigation/navigationRef';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { PATIENCE } from '../data/orderLock';
import { insiderMasterPassAccountMatchSuccess } from '../paymentEvents';
import { isMasterpassLinked } from '../Masterpass/linkState';
import { showFault } from '../Masterpass/network';
import { useMasterpass } from '../Masterpass/useMasterpass';
import { useNetworkStep } from '../useNetworkStep';
import { CheckoutOtpView } from './CheckoutOtpView';

/** The code that the card network has sent: to link its wallet, or to pay with one of its cards. */
export function CheckoutOtpScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'CheckoutOtp'>();
  const { onVerified, onBackPress } = params;
  const { verifyMasterpass, resendMasterpassOtp } = useMasterpass();
  const { ask } = useNetworkStep(onBackPress);
  const codeField = useRef<{ handle: () => NativeView }>(null);
  const [codes, setCodes] = useState(1);
  const [hasEnded, setHasEnded] = useState(false);

  const confirmLink = () => {
    Toast.show({ type: 'success', text: t('masterpass.accountLinked') });
    isMasterpassLinked.write(true);
    if (navigation.isFocused()) navigation.goBack();
    insiderMasterPassAccountMatchSuccess();
  };

  const verify = () => verifyMasterpass(codeField.current?.handle() ?? null);
  const goOn = async ({ token }: { token: string }) => {
    if (!onVerified) return confirmLink();
    await onVerified(token);
    dropRoutes('CheckoutOtp');
  };
  const [press] = useOneAtATime(() => {
    const isDone = ask(verify, goOn, showFault);
    // A silent network holds nobody behind the veil. The order has one of its own.
    void behindVeil(() => inTime(isDone, PATIENCE).catch(() => undefined));
    return isDone;
  });

  const resend = () => {
    setCodes(codes + 1);
    setHasEnded(false);
    void resendMasterpassOtp();
  };

  return (
    <CheckoutOtpView
      codeField={codeField}
      countdown={codes}
      onFinishedCountDown={() => setHasEnded(true)}
      onPressResend={hasEnded ? resend : undefined}
      onPressOk={press}
    />
  );
}
