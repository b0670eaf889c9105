import { useEffect, useEffectEvent } from 'react';

import { useScreen } from '#/ui/Screen/useScreen';

import { KYCStatus } from '../data/walletEnums';
import { walletVerificationStepsViewEvent } from '../identityEvents';
import { WalletVerificationStepsView } from './WalletVerificationStepsView';

/** The three steps that lift the wallet's limits. */
export function WalletVerificationStepsScreen() {
  const { navigation, params } = useScreen<'WalletVerificationSteps'>();
  const { kycStatus = KYCStatus.NotJoined, requiredKycType, onPressNavigate } = params;

  const reportPage = useEffectEvent(() => walletVerificationStepsViewEvent(kycStatus));
  useEffect(() => reportPage(), []);

  return (
    <WalletVerificationStepsView
      kycStatus={kycStatus}
      requiredKycType={requiredKycType}
      onPressIdentity={() => navigation.navigate('WalletKycForm', { onPressNavigate })}
      onPressFunds={() => navigation.navigate('WalletBankList', {})}
    />
  );
}
