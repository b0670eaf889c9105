import { StyleSheet, View } from 'react-native';

import { OTPInput } from '#/features/auth/OTPInput/OTPInput';
import { useTranslate } from '#/i18n/translate';
import { Button } from '#/ui/Button/Button';
import { Countdown } from '#/ui/Countdown/Countdown';
import type { IconName } from '#/ui/Icon/icons';
import { RadioBox } from '#/ui/RadioBox/RadioBox';
import { Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';

import type { MealCardWallet } from '../data/mealCard';
import { KeyboardAwareContainer } from '../MealAddCard/KeyboardAwareContainer';
import type { MealCardWalletOption } from '../rules/mealCards';

interface MealCardOtpViewProps {
  otpCode: string;
  pinCount?: number;
  mealCardIcon: IconName;
  onOtpChange: (code: string) => void;
  wallets: MealCardWalletOption[];
  selectedOption?: MealCardWallet;
  onSelectOption: (wallet: MealCardWallet) => void;
  isReady: boolean;
  onPressNavigate: () => void;
  onPressCancel: () => void;
  onFinishedCountDown: () => void;
}

/** How long a code is good, in seconds. */
const LIFETIME = 300;

export function MealCardOtpView(props: MealCardOtpViewProps) {
  const t = useTranslate();
  const { wallets, selectedOption } = props;
  return (
    <KeyboardAwareContainer icon={props.mealCardIcon}>
      <Title textAlign="center">{t('mealcard.otp.phone')}</Title>
      <OTPInput pinCount={props.pinCount} value={props.otpCode} onChangeText={props.onOtpChange} />
      <View style={styles.countdown}>
        <Countdown time={LIFETIME} color="BW-jet" onFinish={props.onFinishedCountDown} />
      </View>
      {wallets.map(({ walletId, productId, productName, walletName }) => (
        <View key={`${walletId} ${productId}`} style={styles.wallet}>
          <RadioBox
            selectedColor="brand-red"
            title={productName}
            weight="bold"
            description={walletName}
            checked={
              selectedOption?.walletId === walletId && selectedOption.productId === productId
            }
            onChange={() => props.onSelectOption({ walletId, productId })}
          />
        </View>
      ))}
      <Button
        size="large"
        color="primary"
        text={t('common.approve')}
        disabled={!props.isReady}
        onPress={props.onPressNavigate}
      />
      <Button
        variant="outlined"
        size="large"
        color="primary"
        text={t('common.cancel')}
        onPress={props.onPressCancel}
      />
    </KeyboardAwareContainer>
  );
}

const styles = StyleSheet.create({
  countdown: { alignItems: 'center' },
  wallet: { ...frame, padding: 12, borderColor: colors['BW-disable'] },
});
