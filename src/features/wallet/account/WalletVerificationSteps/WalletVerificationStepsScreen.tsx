import { useEffect } from 'react';

import { useScreen } from '#/ui/Screen/useScreen';

import { KYCStatus } from '../../data/walletEnums';
import { walletVerificationStepsViewEvent } from '../identityEvents';
import { WalletVerificationStepsView } from './WalletVerificationStepsView';

/** The three steps that lift the wallet's limits. */
export function WalletVerificationStepsScreen() {
  const { navigation, params } = useScreen<'WalletVerificationSteps'>();
  const { kycStatus = KYCStatus.NotJoined, requiredKycType, onPressNavigate } = params;

  // The next step opens in the place of the last one.
  useEffect(() => walletVerificationStepsViewEvent(kycStatus), [kycStatus]);

  return (
    <WalletVerificationStepsView
      kycStatus={kycStatus}
      requiredKycType={requiredKycType}
      onPressIdentity={() => navigation.navigate('WalletKycForm', { onPressNavigate })}
      onPressFunds={() => navigation.navigate('WalletBankList', {})}
    />
  );
}
