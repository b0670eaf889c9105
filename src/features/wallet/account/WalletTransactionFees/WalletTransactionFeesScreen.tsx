import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useHeader } from '#/ui/Header/useHeader';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { colors } from '#/ui/theme/colors';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { chargesPageViewEvent, limitsPageViewEvent } from '../feesEvents';
import { WalletAccountLimitScreen } from './WalletAccountLimitScreen';
import { WalletTransactionLimitView } from './WalletTransactionLimitView';

/** What the wallet costs, and what it allows. */
export function WalletTransactionFeesScreen() {
  const translate = useTranslate();
  const [areLimitsShown, setAreLimitsShown] = useState(false);

  useHeader({
    bottomMiddle: (
      <ToggleSwitch
        type="segmentControl"
        checked={areLimitsShown}
        onToggle={setAreLimitsShown}
        leftText={translate('wallet.limit.transaction.fees')}
        leftIcon="note"
        rightText={translate('wallet.limit.account.limit')}
        rightIcon="card_transfer"
      />
    ),
  });
  useOnChange(areLimitsShown, areLimitsShown ? limitsPageViewEvent : chargesPageViewEvent);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {areLimitsShown ? <WalletAccountLimitScreen /> : <WalletTransactionLimitView />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['BW-pearl'] },
  content: { gap: 12, padding: 16 },
});
