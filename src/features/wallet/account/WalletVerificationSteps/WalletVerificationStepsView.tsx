import { ScrollView, StyleSheet } from 'react-native';

import { hasText, useTranslate } from '#/i18n/translate';
import { Illustration } from '#/ui/Icon/Illustration';
import { Body, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { KYCStatus } from '../../data/walletEnums';
import { Step } from './Step';

interface WalletVerificationStepsViewProps {
  kycStatus: KYCStatus;
  /** What the user wanted to do when a higher level was asked for. */
  requiredKycType?: string;
  onPressIdentity: () => void;
  onPressFunds: () => void;
}

export function WalletVerificationStepsView({
  kycStatus,
  requiredKycType,
  onPressIdentity,
  onPressFunds,
}: WalletVerificationStepsViewProps) {
  const t = useTranslate();
  const hasPhone = kycStatus >= KYCStatus.PhoneNumberVerified;
  const hasIdentity = kycStatus >= KYCStatus.KYCFormFilled;
  const hasFunds = kycStatus >= KYCStatus.FundedAccount;
  const occasion = requiredKycType ? `${requiredKycType}.${kycStatus}` : kycStatus;
  /** The general text where there is none for the occasion. */
  const textFor = (kind: 'text' | 'info') => {
    const key = `wallet.verificationSteps.${kind}.${occasion}`;
    return t(hasText(key) ? key : `wallet.verificationSteps.${kind}`);
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Illustration source="verification_steps" style={styles.picture} />
      <Title textAlign="center">{textFor('text')}</Title>
      <Body textAlign="center">{textFor('info')}</Body>
      <Step
        title={t('wallet.verificationSteps.stepPhoneNumberTitle')}
        info={t('wallet.verificationSteps.stepPhoneNumberInfo')}
        isVerified={hasPhone}
      />
      <Step
        title={t('wallet.verificationSteps.stepKYCFormFilledTitle')}
        info={t('wallet.verificationSteps.stepKYCFormFilledInfo')}
        isVerified={hasIdentity}
        disabled={!hasPhone}
        onPress={onPressIdentity}
      />
      <Step
        title={t('wallet.verificationSteps.stepFundedAccountTitle')}
        info={t('wallet.verificationSteps.stepFundedAccountInfo')}
        isVerified={hasFunds}
        disabled={!hasIdentity}
        onPress={onPressFunds}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
  picture: { width: '100%', aspectRatio: 328 / 251 },
});
