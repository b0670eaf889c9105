import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { MPTextField } from '#/platform/masterpass';
import type { NativeView } from '#/platform/masterpass.types';
import { Button } from '#/ui/Button/Button';
import { Countdown } from '#/ui/Countdown/Countdown';
import { Icon } from '#/ui/Icon/Icon';
import { Body, CustomText, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface CheckoutOtpViewProps {
  codeField: Ref<{ handle: () => NativeView }>;
  /** Each code has a countdown of its own. */
  countdown: number;
  onFinishedCountDown: () => void;
  /** Absent as long as the last code is good. */
  onPressResend?: () => void;
  onPressOk: () => void;
}

/** How long a code is good, in seconds. */
const LIFETIME = 300;

export function CheckoutOtpView({
  codeField,
  countdown,
  onFinishedCountDown,
  onPressResend,
  onPressOk,
}: CheckoutOtpViewProps) {
  const t = useTranslate();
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
        <Countdown time={LIFETIME} restart={countdown} onFinish={onFinishedCountDown} />
        <Label
          color={onPressResend ? 'BW-stone' : 'BW-disable'}
          disabled={!onPressResend}
          onPress={() => onPressResend?.()}
        >
          {t('checkout.otp.retry')}
        </Label>
      </View>
      <Button size="large" text={t('checkout.otp.ok')} onPress={onPressOk} />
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
