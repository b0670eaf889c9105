import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { Label } from '#/ui/Text/Text';

import { Section } from './Section';

const FEES: [title: TextKey, rows: TextKey[]][] = [
  [
    'wallet.transactaction.upload.money',
    [
      'wallet.transactaction.remittance',
      'wallet.transactaction.card',
      'wallet.transactaction.veskopay',
    ],
  ],
  ['wallet.transactaction.send.money', ['wallet.transactaction.upload.veskopay']],
];

/** What the wallet costs: nothing. */
export function WalletTransactionLimitView() {
  const translate = useTranslate();
  return FEES.map(([title, rows]) => (
    <Section key={title} title={translate(title)}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          <Label weight="medium" style={styles.text}>
            {translate(row)}
          </Label>
          <Label color="brand-red">{translate('wallet.free')}</Label>
        </View>
      ))}
    </Section>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { flex: 1 },
});
