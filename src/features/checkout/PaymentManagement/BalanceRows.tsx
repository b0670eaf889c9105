import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { toKurus } from '#/services/format/money';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

import { usePaymentConfig } from '../data/paymentChoice';
import { balanceText } from '../rules/amounts';
import { usePaymentMethod } from '../usePaymentMethod';

/** The wallet, with what is in it. */
export function WalletCard() {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { walletBalance, walletCurrencyCode } = usePaymentMethod();
  return (
    <Row gap={12} style={styles.row}>
      <Icon source="veskopay" color={themeColor} size={styles.icon} />
      <Body color="BW-jet" style={styles.label}>
        {translate('checkout.veskoPayText')}
      </Body>
      <Label>{balanceText(walletBalance, walletCurrencyCode)}</Label>
    </Row>
  );
}

interface WalletLoyaltProps {
  /** What it would have to pay. Where it is too little for that, the user decides whether it pays a part. */
  discountedPrice?: number;
}

/** The loyalty money. */
export function WalletLoyalt({ discountedPrice = 0 }: WalletLoyaltProps) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const { veskoMoneyChecked = false } = usePaymentConfig();
  const { veskoMoneyBalance, veskoCurrencyCode, onVeskoMoneyChecked } = usePaymentMethod();
  const isShort = toKurus(Number(veskoMoneyBalance ?? 0)) < toKurus(discountedPrice);
  const label = translate(isShort ? 'checkout.useVeskoPay.notSufficient' : 'checkout.useVeskoPay');
  return (
    <Row gap={12} style={[styles.row, styles.tinted]}>
      <Icon source="star" color={themeColor} size={styles.icon} />
      <Body color="BW-jet" style={styles.label}>
        {label}
      </Body>
      <Label>{balanceText(veskoMoneyBalance, veskoCurrencyCode)}</Label>
      {isShort && (
        <ToggleSwitch
          accessibilityLabel={label}
          checked={veskoMoneyChecked}
          onToggle={onVeskoMoneyChecked}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    ...frame,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderColor: colors['BW-disable'],
  },
  tinted: { backgroundColor: colors['BW-lilia'] },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  label: { flex: 1 },
});
