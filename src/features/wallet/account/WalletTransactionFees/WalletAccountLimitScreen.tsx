import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { useVeil } from '#/ui/Loading/veil';
import { Body, Label } from '#/ui/Text/Text';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import type { WalletAccountLimit } from '../../data/walletRecords';
import { showExplanation } from '../../showExplanation';
import { Section } from './Section';

/** A section and its row, what remains of it, and what the section explains unless that is itself. */
type Limit = [section: TextKey, row: TextKey, remaining: keyof WalletAccountLimit, about?: TextKey];

const LIMITS: Limit[] = [
  ['wallet.account.limit', 'wallet.balance.limit', 'totalBalance', 'wallet.balance.limit'],
  ['wallet.money.up.money', 'wallet.limit.remittance', 'eftLimit'],
  ['wallet.limit.money.outflow', 'wallet.limit.money.veskopay', 'monthlyOutgoingTotal'],
  ['wallet.limit.payment', 'wallet.limit.payment.wallet', 'paymentLimit'],
];

/** What is left of each limit. All four have the same ceiling. */
export function WalletAccountLimitScreen() {
  const translate = useTranslate();
  const { data: limits, isLoading, isError, refetch } = useWalletAccountLimitQuery();
  useVeil(isLoading);

  const explain = (about: TextKey) =>
    showExplanation('40%', {
      title: translate(about),
      description: translate(`${about}.text`),
      textAlign: 'left',
    });

  if (isLoading) return null;
  if (!limits && isError) return <FailedPage isSmall onRetry={refetch} />;
  return LIMITS.map(([section, row, remaining, about = section]) => (
    <Section key={section} title={translate(section)} onPressInfo={() => explain(about)}>
      <AccountLimitCard
        title={translate(row)}
        remaining={limits?.[remaining]}
        limit={limits?.maxBalance}
        currency="TL"
      />
    </Section>
  ));
}

interface AccountLimitCardProps {
  title: string;
  remaining?: number;
  limit?: number;
  currency: string;
}

function AccountLimitCard({ title, remaining, limit, currency }: AccountLimitCardProps) {
  const translate = useTranslate();
  return (
    <View style={styles.card}>
      <Body color="BW-jet">{title}</Body>
      <View style={styles.row}>
        <Label color="brand-red">
          {`${translate('wallet.remaining')}: ${amountText(remaining)}\u00a0${currency}`}
        </Label>
        <Body>{`${amountText(limit)}\u00a0${currency}/${translate('wallet.month')}`}</Body>
      </View>
    </View>
  );
}

/** Without marks between the thousands, unlike other amounts. */
const amountText = (amount?: number): string => amount?.toFixed(2).replace('.', ',') ?? '-';

const styles = StyleSheet.create({
  card: { gap: 8 },
  // On narrow phones one stands below the other, with its currency.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
  },
});
