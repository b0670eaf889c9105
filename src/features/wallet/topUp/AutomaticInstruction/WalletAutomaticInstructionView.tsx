import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Emblem } from '#/ui/Icon/Emblem';
import { Icon } from '#/ui/Icon/Icon';
import { Body, Caption, Heading, Label, Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { AutomaticTopUpInstruction } from '../../data/automaticInstruction';

interface WalletAutomaticInstructionViewProps {
  /** Empty when there is none. */
  instruction: Partial<AutomaticTopUpInstruction> | null;
}

export const WalletAutomaticInstructionView = ({
  instruction,
}: WalletAutomaticInstructionViewProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {instruction && Object.keys(instruction).length > 0 ? (
      <AutomaticInstructionCard {...instruction} />
    ) : (
      <EmptyInstructions />
    )}
  </ScrollView>
);

/** With the instruction's id to change it, without one for a new one. */
const openForm = (id?: string) =>
  navigationRef.navigate('WalletCreateAutomaticInstruction', { id });

function AutomaticInstructionCard(instruction: Partial<AutomaticTopUpInstruction>) {
  const t = useTranslate();
  return (
    <>
      <Heading>{t('wallet.automaticInstructionCard.title')}</Heading>
      <View style={[styles.box, styles.card]}>
        <View style={styles.line}>
          <Label style={styles.text}>
            {t('wallet.automaticInstructionCard.automaticInstruction')}
          </Label>
          <Body
            color="brand-red"
            accessibilityRole="button"
            onPress={() => openForm(instruction.id)}
          >
            {t('wallet.automaticInstructionCard.editDelete')}
          </Body>
        </View>
        <Body color="BW-jet">
          {t('wallet.automaticInstructionCard.description', {
            minAmount: formatAndAddCurrency(instruction.minimumBalance),
            topupAmount: formatAndAddCurrency(instruction.topupAmount),
          })}
        </Body>
        <Body>{instruction.customerName}</Body>
      </View>
    </>
  );
}

function EmptyInstructions() {
  const t = useTranslate();
  return (
    <>
      <Touchable style={[styles.box, styles.line]} onPress={() => openForm()}>
        <View style={styles.text}>
          <Label>{t('wallet.automaticInstruction.createInstruction')}</Label>
          <Caption>{t('wallet.automaticInstruction.createInstructionDescription')}</Caption>
        </View>
        <Icon source="alt_arrow_right" color="BW-jet" size={20} />
      </Touchable>
      <View style={styles.empty}>
        <Emblem source="wallet_card" ground="icon_bg" />
        <Title textAlign="center">{t('wallet.automaticInstruction.emptyInstructions')}</Title>
        <Body textAlign="center">
          {t('wallet.automaticInstruction.emptyInstructionsDescription')}
        </Body>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 16 },
  box: { padding: 16, ...frame, borderColor: colors['BW-disable'] },
  card: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 4 },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 48 },
});
