import { StyleSheet, View } from 'react-native';

import { MarkedUpText } from '#/i18n/MarkedUpText';
import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Caption, Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { FIRST_TOP_UP, LATER_TOP_UPS } from '../../rules/topUpAdvantages';

/** What people earn by loading their wallet. */
export function Advantages() {
  const t = useTranslate();
  const { interval, percentage, maxEarning } = LATER_TOP_UPS;
  const earned = (earn: number) => t('wallet.topUp.advantageVPAmount', { earn });
  return (
    <View style={styles.section}>
      <Heading>{t('wallet.topUp.advantageTitle')}</Heading>
      <Caption>{t('wallet.topUp.advantageInfo')}</Caption>
      {FIRST_TOP_UP.map(({ min, max, earning }) => (
        <Advantage
          key={min}
          textKey="wallet.topUp.advantageNormal"
          values={{
            between: t('wallet.topUp.advantageRangeAmount', { minRange: min, maxRange: max }),
            what: earned(earning),
          }}
        />
      ))}
      <Advantage
        textKey="wallet.topUp.advantageOther"
        values={{
          interval: t('wallet.topUp.advantageEveryAmount', { amount: interval }),
          percentage: t('wallet.topUp.advantageEarnPercentageVP', { percentage }),
          maxEarning: earned(maxEarning),
        }}
      />
    </View>
  );
}

interface AdvantageProps {
  textKey: 'wallet.topUp.advantageNormal' | 'wallet.topUp.advantageOther';
  values: Record<string, string>;
}

const Advantage = ({ textKey, values }: AdvantageProps) => (
  <Row gap={12} style={styles.row}>
    <Icon source="invoice_file" size={22} />
    <Body color="BW-jet" style={styles.text}>
      <MarkedUpText textKey={textKey} values={values} components={{ bold: <Label /> }} />
    </Body>
  </Row>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors['BW-pearl'],
  },
  text: { flex: 1 },
});
