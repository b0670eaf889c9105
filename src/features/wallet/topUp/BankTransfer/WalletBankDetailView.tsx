import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { formatAndAddCurrency } from '#/services/format/money';
import { Icon } from '#/ui/Icon/Icon';
import { Input } from '#/ui/Input/Input';
import { Body, Caption, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { TenantBank } from '../../data/bankTransfer';
import { formatCardNumber } from '../../rules/inFours';

/** What can be copied, as it is reported. */
export type BankFieldTypes = 'IBAN' | 'ACCOUNT_NAME' | 'WALLET_NUMBER';

interface WalletBankDetailViewProps {
  bankDetail: TenantBank;
  walletNumber: string;
  /** What the wallet still takes in this month, in lira. */
  topUpLimit: number;
  /** What was copied last. */
  copied?: string;
  onCopy: (text: string, field: BankFieldTypes) => void;
  onPressLimit: () => void;
}

export function WalletBankDetailView({
  bankDetail: { iban, accountHolderName, bankName },
  walletNumber,
  topUpLimit,
  copied,
  onCopy,
  onPressLimit,
}: WalletBankDetailViewProps) {
  const t = useTranslate();
  const { width } = useWindowSize();
  const toRead = (value = '') => ({
    value,
    editable: false,
    textStyle: { color: colors['BW-jet'], fontSize: fontSizeFor(value, width) },
  });

  const field = (label: string, text = '', type: BankFieldTypes, shown = text) => {
    const isCopied = text === copied;
    const copyIcon = () => (
      <Icon
        source={isCopied ? 'copy_filled' : 'copy'}
        color={isCopied ? 'brand-red' : 'BW-stone'}
        size={20}
        onPress={() => onCopy(text, type)}
        accessibilityLabel={`${t('common.copy')}: ${label}`}
      />
    );
    return <Input {...toRead(shown)} label={label} rightIcon={text ? copyIcon : undefined} />;
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Heading>{t('wallet.bankDetail.transferTitle')}</Heading>
      <Body>{t('wallet.bankDetail.transferInfoDesc')}</Body>
      {field(t('wallet.bankDetail.info.ibanNumber'), iban, 'IBAN', formatCardNumber(iban))}
      {field(t('wallet.bankDetail.info.receiver'), accountHolderName, 'ACCOUNT_NAME')}
      <Input {...toRead(bankName)} label={t('wallet.bankDetail.info.bankName')} />
      {field(t('wallet.bankDetail.info.comments'), walletNumber, 'WALLET_NUMBER')}
      <Input
        {...toRead(formatAndAddCurrency(topUpLimit))}
        label={t('wallet.bankDetail.info.limit')}
        rightIcon={() => (
          <Icon
            source="question_mark"
            size={20}
            onPress={onPressLimit}
            accessibilityLabel={t('wallet.bankDetail.topUpLimitInfoTitle')}
          />
        )}
      />
      <Caption>{t('wallet.bankDetail.transferDesc')}</Caption>
    </ScrollView>
  );
}

/** What people copy has to be readable to its end, also on narrow phones. */
const fontSizeFor = (text: string, width: number): number =>
  Math.max(12, Math.min(16, Math.floor((width - AROUND_TEXT) / (text.length * LETTER))));

/** In points: margins, borders and the icon. */
const AROUND_TEXT = 90;
/** How wide a letter is, as a part of its size. */
const LETTER = 0.54;

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 16, padding: 16 },
});
