import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { compareDateWithToday, formatDate } from '#/services/format/date';
import { formatAndAddCurrency } from '#/services/format/money';
import { Icon } from '#/ui/Icon/Icon';
import { Caption, Label } from '#/ui/Text/Text';
import type { ColorName } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import { WalletType } from '../../data/walletEnums';

interface TransactionProps {
  amount?: number | string;
  transactionDate?: string;
  isIncoming?: boolean;
  transactionTypeText: string;
  name?: string;
  /** Loyalty money alone. */
  expireAt?: string;
  isVpBurn?: boolean;
  currencyCode?: string;
  walletType?: WalletType;
  onPress: () => void;
}

/** A row of every wallet's history. The amount's colour tells which way the money went. */
export function Transaction({
  amount,
  transactionDate,
  isIncoming = false,
  transactionTypeText,
  name,
  expireAt,
  isVpBurn = false,
  currencyCode,
  walletType,
  onPress,
}: TransactionProps) {
  const hasCome = walletType === WalletType.VeskoMoney ? !isVpBurn : isIncoming;
  return (
    <Touchable hitSlop={0} onPress={onPress} style={styles.row}>
      <Icon source="invoice_file" color="BW-jet" size={22} />
      <View style={styles.column}>
        <Label numberOfLines={1}>{name}</Label>
        <Caption>{formatDate(transactionDate)}</Caption>
        {expireAt && !isVpBurn && <Expiry date={expireAt} />}
      </View>
      <View style={styles.end}>
        <Label color={hasCome ? 'green-seafoam-type' : 'brand-red'}>
          {amount !== undefined && formatAndAddCurrency(amount, currencyCode)}
        </Label>
        <Caption numberOfLines={1}>{transactionTypeText}</Caption>
      </View>
    </Touchable>
  );
}

function Expiry({ date }: { date: string }) {
  const translate = useTranslate();
  const isAhead = compareDateWithToday(date);
  const color: ColorName = isAhead ? 'green-seafoam-type' : 'brand-red';
  return (
    <>
      <Caption color={color}>
        {translate(
          isAhead ? 'wallet.transaction.expire.date' : 'wallet.transaction.last.expire.date',
        )}
      </Caption>
      <Caption color={color}>{date.replaceAll('.', '/')}</Caption>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  column: { flex: 1, gap: 4 },
  // As wide as the amount: all else is for the name.
  end: { maxWidth: '50%', gap: 4, alignItems: 'flex-end' },
});
