import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import { MPTextField } from '#/platform/masterpass';
import type { NativeView } from '#/platform/masterpass.types';
import { dropRoutes } from '#/services/navigation/navigationRef';
import { Button } from '#/ui/Button/Button';
import { Countdown } from '#/ui/Countdown/Countdown';
import { Icon } from '#/ui/Icon/Icon';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Body, CustomText, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { NETWORK_PATIENCE } from '../data/networkMoney';
import { isMasterpassLinked } from '../Masterpass/linkState';
import { showFault } from '../Masterpass/network';
import { useMasterpass } from '../Masterpass/useMasterpass';
import { insiderMasterPassAccountMatchSuccess } from '../paymentEvents';
import { useNetworkStep } from '../useNetworkStep';

/** How long a code is good, in seconds. */
const LIFETIME = 300;

/** The code that the card network has sent: to link its wallet, or to pay with one of its cards. */
export function CheckoutOtpScreen() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'CheckoutOtp'>();
  const { onVerified, onBackPress } = params;
  const { verifyMasterpass, resendMasterpassOtp } = useMasterpass();
  const { ask } = useNetworkStep(onBackPress);
  const codeField = useRef<{ handle: () => NativeView }>(null);
  // Each has a countdown of its own.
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
    void behindVeil(() => inTime(isDone, NETWORK_PATIENCE).catch(() => undefined));
    return isDone;
  });

  const resend = () => {
    setCodes(codes + 1);
    setHasEnded(false);
    void resendMasterpassOtp();
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <CustomText typography="Title1" weight="bold" color="BW-jet">
        {t('checkout.otp.masterpass.title')}
      </CustomText>
      <Body>{t('checkout.otp.masterpass.description')}</Body>
      <MPTextField
        ref={codeField}
        placeholder={t('checkout.otp.placeholder')}
        style={styles.field}
      />
      <View style={styles.middle}>
        <Countdown time={LIFETIME} restart={codes} onFinish={() => setHasEnded(true)} />
        <Label color={hasEnded ? 'BW-stone' : 'BW-disable'} disabled={!hasEnded} onPress={resend}>
          {t('checkout.otp.retry')}
        </Label>
      </View>
      <Button size="large" text={t('checkout.otp.ok')} onPress={press} />
      <View style={styles.middle}>
        <Icon source="masterpass_logo" />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 20, padding: 16 },
  field: {
    alignSelf: 'center',
    width: '50%',
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors['BW-smoke'],
  },
  middle: { alignItems: 'center', gap: 8 },
});
