import { StyleSheet, View } from 'react-native';

import { MarkedUpText } from '#/i18n/MarkedUpText';
import { useTranslate } from '#/i18n/translate';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { Body, Caption, Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

/** What the back end gives for first top-ups, in lira and loyalty money. */
const FIRST_TOP_UPS = [
  { min: 150, max: 250, earning: 25 },
  { min: 250, max: 350, earning: 40 },
  { min: 350, max: 500, earning: 60 },
];
const LATER_TOP_UPS = { interval: 150, percentage: 5, maxEarning: 50 };

/** What people earn by loading their wallet. */
export function Advantages() {
  const t = useTranslate();
  const { interval, percentage, maxEarning } = LATER_TOP_UPS;
  const earned = (earn: number) => t('wallet.topUp.advantageVPAmount', { earn });
  return (
    <View style={styles.section}>
      <Heading>{t('wallet.topUp.advantageTitle')}</Heading>
      <Caption>{t('wallet.topUp.advantageInfo')}</Caption>
      {FIRST_TOP_UPS.map(({ min, max, earning }) => (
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
