import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Icon } from '#/ui/Icon/Icon';
import { Body } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { KYCStatus } from '../../data/walletEnums';
import { clickVerifyAccountEvent } from '../walletHomeEvents';

/** For people whom the wallet could know better: their limits are low. */
export function VerifyAccount({ kycStatus }: { kycStatus: KYCStatus }) {
  const translate = useTranslate();
  const verify = () => {
    clickVerifyAccountEvent(kycStatus);
    navigationRef.navigate('WalletVerificationSteps', { kycStatus });
  };
  return (
    <Touchable onPress={verify} style={styles.row}>
      <Icon source="shield_warning" color="brand-red-dark10" size={24} />
      <Body color="brand-red-dark10" style={styles.text}>
        {translate('wallet.home.components.verifyAccount.title')}
      </Body>
      <Icon source="alt_arrow_right" color="brand-red-dark10" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    ...frame,
    borderColor: colors['red-firetruck-dark'],
    backgroundColor: colors['red-firetruck'],
  },
  text: { flex: 1 },
});
