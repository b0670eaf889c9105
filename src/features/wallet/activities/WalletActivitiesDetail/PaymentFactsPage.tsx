import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import { KeyboardPage } from '#/ui/Form/KeyboardPage';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

export type PaymentFact = [name: TextKey, value: string];

interface PaymentFactsPageProps {
  /** Stands above everything else. */
  top?: ReactNode;
  /** What happens next. */
  description?: string;
  facts: PaymentFact[];
  footer: ReactNode;
}

/** All that is to be known about one payment, made or still to be approved. */
export function PaymentFactsPage({ top, description, facts, footer }: PaymentFactsPageProps) {
  const t = useTranslate();
  return (
    <KeyboardPage style={styles.page} contentStyle={styles.content} footer={footer}>
      {top}
      {description && <Body>{description}</Body>}
      {facts.map(([name, value]) => (
        <WalletActivityCard key={name} title={t(name)} description={value} />
      ))}
    </KeyboardPage>
  );
}

/** One fact about a payment, beneath its name. */
const WalletActivityCard = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.card}>
    <Body>{title}</Body>
    <Heading selectable>{description}</Heading>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
  card: {
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
});
