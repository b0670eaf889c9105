import { useRoute } from '@react-navigation/native';

import { dropPages } from '#/services/navigation/navigationRef';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import { openWalletAnew } from '../../enterWallet';
import { moneySentEvent } from '../transferEvents';
import { WalletIntraResultView } from './WalletIntraResultView';

/** Whether the money has been sent. */
export function WalletIntraResultScreen() {
  const { navigation, params } = useScreen<'WalletIntraResult'>();
  const { type, amount, phoneNumber } = params;
  const { key: page } = useRoute();
  const isSuccess = type === 'success';
  useHeader({ isBack: false });

  useOnOpen(() => {
    if (!isSuccess) return;
    const page = 'WalletIntraResult';
    moneySentEvent({ amount, page, type: 'Veskopay Hesabına', moneyType: 'Para' });
  });

  /** To the same confirmation, or a new one if it was left meanwhile: nobody may come back here from there. */
  const tryAgain = () => {
    navigation.navigate('WalletIntraSummary', { values: { amount, phoneNumber } }, { pop: true });
    dropPages(page);
  };

  return (
    <WalletIntraResultView
      {...params}
      isSuccess={isSuccess}
      handleConfirm={isSuccess ? openWalletAnew : tryAgain}
    />
  );
}
