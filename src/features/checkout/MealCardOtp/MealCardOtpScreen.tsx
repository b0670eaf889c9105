import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { dropRoutes } from '#/services/navigation/navigationRef';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import type { MealCardWallet } from '../data/mealCard';
import { isMealCardCode, MealCardPinCountEnum, walletsToChooseFrom } from '../rules/mealCards';
import { useAbandonment } from '../useAbandonment';
import { MealCardOtpView } from './MealCardOtpView';

/** The code that a meal card's provider has sent, and the card's wallet where there are several. */
export function MealCardOtpScreen() {
  const t = useTranslate();
  const isInFront = useIsFocused();
  const { navigation, params } = useScreen<'MealCardOtp'>();
  const { type, mealCardIcon, additionalData, onPressNavigate, onBackPress } = params;
  const [otpCode, setOtpCode] = useState('');
  const [wallet, setWallet] = useState<MealCardWallet>();
  const [hasEnded, setHasEnded] = useState(false);
  const { finish } = useAbandonment(onBackPress);

  const [approve, isSending] = useOneAtATime(async () => {
    finish();
    await Promise.allSettled([onPressNavigate(otpCode, wallet)]);
    // A code is good once. The order's outcome lies above; without one, the checkout says what became of it.
    dropRoutes('MealCardOtp');
  });

  // The time may run out while the order is on its way, or placed already.
  const isTooLate = hasEnded && isInFront && !isSending;
  useWhen(isTooLate, () => {
    Toast.show({ text: t('checkout.otp.timeExpired') });
    navigation.goBack();
  });

  const pinCount = isMealCardCode(type) ? MealCardPinCountEnum[type] : undefined;
  const wallets = walletsToChooseFrom(type, additionalData);
  return (
    <MealCardOtpView
      otpCode={otpCode}
      pinCount={pinCount}
      mealCardIcon={mealCardIcon}
      onOtpChange={setOtpCode}
      wallets={wallets}
      selectedOption={wallet}
      onSelectOption={setWallet}
      isReady={otpCode.length === pinCount && (wallets.length === 0 || wallet !== undefined)}
      onPressNavigate={approve}
      onPressCancel={() => navigation.goBack()}
      onFinishedCountDown={() => setHasEnded(true)}
    />
  );
}
