import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { Heading } from '#/ui/Text/Text';

import { OTPInput } from '../OTPInput/OTPInput';
import { SignInCard } from '../SignInCard/SignInCard';

interface OTPViewProps {
  title: string;
  otpCode: string;
  onOtpChange: (code: string) => void;
  isOtpErrored: boolean;
  disableButton: boolean;
  onPressButton: () => void;
  disableResend: boolean;
  onPressResend: () => void;
  /** Until another code may be asked for. */
  secondsLeft: number;
  /** How long the code is good: "04:59". */
  timer: string;
  onPressGoBack: () => void;
}

export function OTPView(props: OTPViewProps) {
  const t = useTranslate();
  const { secondsLeft, disableResend } = props;
  const resendText = t('otp.otpAgainText');

  return (
    <SignInCard title={props.title} rise={(keyboardHeight) => Math.min(keyboardHeight / 2, 145)}>
      <OTPInput
        value={props.otpCode}
        onChangeText={props.onOtpChange}
        isErrored={props.isOtpErrored}
        restartOtpListener={disableResend}
      />
      <Heading textAlign="center">{props.timer}</Heading>
      <Button
        variant="text"
        size="small"
        color="primary"
        text={secondsLeft > 0 ? `${resendText} (${secondsLeft})` : resendText}
        disabled={disableResend}
        onPress={props.onPressResend}
      />
      <View style={styles.buttons}>
        <Button
          size="large"
          color="primary"
          text={t('otp.otpButtonContinue')}
          disabled={props.disableButton}
          onPress={props.onPressButton}
        />
        <Button
          variant="outlined"
          size="large"
          color="primary"
          text={t('otp.otpButtonBack')}
          onPress={props.onPressGoBack}
        />
      </View>
    </SignInCard>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12 } });
