import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TextKey, useTranslate } from '#/i18n/translate';
import type { MainButtonProps } from '#/ui/BottomBar/BottomBar';
import { FormPage } from '#/ui/Form/FormPage';
import { Body, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

export type PaymentFact = [name: TextKey, value: string];

interface PaymentFactsPageProps {
  /** Stands above everything else. */
  top?: ReactNode;
  /** What happens next. */
  description?: string;
  facts: PaymentFact[];
  button: MainButtonProps;
}

/** All that is to be known about one payment, made or still to be approved. */
export function PaymentFactsPage({ top, description, facts, button }: PaymentFactsPageProps) {
  const t = useTranslate();
  return (
    <FormPage button={button} contentStyle={styles.content}>
      {top}
      {description && <Body>{description}</Body>}
      {facts.map(([name, value]) => (
        <WalletActivityCard key={name} title={t(name)} description={value} />
      ))}
    </FormPage>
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
  content: { gap: 12, paddingVertical: 16 },
  card: {
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors['BW-lilia'],
  },
});
