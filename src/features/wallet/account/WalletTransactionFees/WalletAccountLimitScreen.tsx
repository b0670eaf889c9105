import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { useVeil } from '#/ui/Loading/veil';
import { Body, CustomText } from '#/ui/Text/Text';

import { useWalletAccountLimitQuery } from '../../data/walletAccount';
import type { WalletAccountLimit } from '../../data/walletRecords';
import { Section } from './Section';

interface Limit {
  section: TextKey;
  /** Of the explanation. */
  title: TextKey;
  text: TextKey;
  row: TextKey;
  remaining: keyof WalletAccountLimit;
}

const LIMITS: Limit[] = [
  {
    section: 'wallet.account.limit',
    title: 'wallet.balance.limit',
    text: 'wallet.balance.limit.text',
    row: 'wallet.balance.limit',
    remaining: 'totalBalance',
  },
  {
    section: 'wallet.money.up.money',
    title: 'wallet.money.up.money',
    text: 'wallet.money.up.money.text',
    row: 'wallet.limit.remittance',
    remaining: 'eftLimit',
  },
  {
    section: 'wallet.limit.money.outflow',
    title: 'wallet.limit.money.outflow',
    text: 'wallet.limit.money.outflow.text',
    row: 'wallet.limit.money.veskopay',
    remaining: 'monthlyOutgoingTotal',
  },
  {
    section: 'wallet.limit.payment',
    title: 'wallet.limit.payment',
    text: 'wallet.limit.payment.text',
    row: 'wallet.limit.payment.wallet',
    remaining: 'paymentLimit',
  },
];

/** What is left of each limit. All four have the same ceiling. */
export function WalletAccountLimitScreen() {
  const translate = useTranslate();
  const { data: limits, isLoading } = useWalletAccountLimitQuery();
  useVeil(isLoading);

  const explain = ({ title, text }: Limit) =>
    CustomBottomSheet.show({
      snapPoints: ['40%'],
      scrollable: true,
      options: {
        topIcon: 'big_info_circle',
        title: translate(title),
        description: translate(text),
        textAlign: 'left',
        primaryButtonText: translate('common.ok'),
        onPressPrimaryButton: CustomBottomSheet.hide,
      },
    });

  if (isLoading) return null;
  return LIMITS.map((limit) => (
    <Section
      key={limit.section}
      title={translate(limit.section)}
      onPressInfo={() => explain(limit)}
    >
      <AccountLimitCard
        title={translate(limit.row)}
        remaining={limits?.[limit.remaining]}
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
      <CustomText typography="Subtitle1" color="BW-jet">
        {title}
      </CustomText>
      <View style={styles.row}>
        <CustomText typography="Subtitle1" weight="bold" color="brand-red">
          {`${translate('wallet.remaining')}: ${amountText(remaining)}\u00a0${currency}`}
        </CustomText>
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
