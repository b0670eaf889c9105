import { useHeader } from '#/ui/Header/useHeader';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { openWalletAnew } from '../../enterWallet';
import { moneySentEvent } from '../transferEvents';
import { WalletIntraResultView } from './WalletIntraResultView';

/** Whether the money has been sent. */
export function WalletIntraResultScreen() {
  const { navigation, params } = useScreen<'WalletIntraResult'>();
  const { type, amount, phoneNumber, message } = params;
  const isSuccess = type === 'success';
  useHeader({ isBack: false });

  useOnOpen(() => {
    if (!isSuccess) return;
    const page = 'WalletIntraResult';
    moneySentEvent({ amount, page, type: 'Veskopay Hesabına', moneyType: 'Para' });
  });

  /** To the same confirmation, or a new one if it was left meanwhile. */
  const tryAgain = () =>
    navigation.navigate('WalletIntraSummary', { values: { amount, phoneNumber } }, { pop: true });

  return (
    <WalletIntraResultView
      isSuccess={isSuccess}
      type={type}
      amount={amount}
      message={message}
      phoneNumber={phoneNumber}
      handleConfirm={isSuccess ? openWalletAnew : tryAgain}
    />
  );
}
