import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { formatAndAddCurrency } from '#/services/format/money';
import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { AutomaticTopUpInstruction } from '../../data/automaticInstruction';

interface WalletAutomaticInstructionViewProps {
  /** Empty when there is none. */
  instruction: Partial<AutomaticTopUpInstruction> | null;
  /** With the instruction's id to change it, without one for a new one. */
  onOpenForm: (id?: string) => void;
}

export const WalletAutomaticInstructionView = ({
  instruction,
  onOpenForm,
}: WalletAutomaticInstructionViewProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {instruction && Object.keys(instruction).length > 0 ? (
      <AutomaticInstructionCard
        instruction={instruction}
        onEdit={() => onOpenForm(instruction.id)}
      />
    ) : (
      <EmptyInstructions onCreate={() => onOpenForm()} />
    )}
  </ScrollView>
);

interface AutomaticInstructionCardProps {
  instruction: Partial<AutomaticTopUpInstruction>;
  onEdit: () => void;
}

function AutomaticInstructionCard({ instruction, onEdit }: AutomaticInstructionCardProps) {
  const t = useTranslate();
  return (
    <>
      <CustomText typography="Headline2" weight="bold" color="BW-jet">
        {t('wallet.automaticInstructionCard.title')}
      </CustomText>
      <View style={[styles.box, styles.card]}>
        <View style={styles.line}>
          <CustomText typography="Subtitle1" weight="bold" color="BW-jet" style={styles.text}>
            {t('wallet.automaticInstructionCard.automaticInstruction')}
          </CustomText>
          <CustomText
            typography="Subtitle1"
            color="brand-red"
            accessibilityRole="button"
            onPress={onEdit}
          >
            {t('wallet.automaticInstructionCard.editDelete')}
          </CustomText>
        </View>
        <CustomText typography="Subtitle1" color="BW-jet">
          {t('wallet.automaticInstructionCard.description', {
            minAmount: formatAndAddCurrency(instruction.minimumBalance),
            topupAmount: formatAndAddCurrency(instruction.topupAmount),
          })}
        </CustomText>
        <CustomText typography="Subtitle1" color="BW-stone">
          {instruction.customerName}
        </CustomText>
      </View>
    </>
  );
}

function EmptyInstructions({ onCreate }: { onCreate: () => void }) {
  const t = useTranslate();
  return (
    <>
      <Touchable style={[styles.box, styles.line]} onPress={onCreate}>
        <View style={styles.text}>
          <CustomText typography="Subtitle1" weight="bold" color="BW-jet">
            {t('wallet.automaticInstruction.createInstruction')}
          </CustomText>
          <CustomText typography="Caption1" color="BW-stone">
            {t('wallet.automaticInstruction.createInstructionDescription')}
          </CustomText>
        </View>
        <Icon source="alt_arrow_right" color="BW-jet" size={styles.arrow} />
      </Touchable>
      <View style={styles.empty}>
        <View style={styles.sign}>
          <Icon source="icon_bg" size={styles.ground} containerStyle={styles.behind} />
          <Icon source="wallet_card" color="brand-red" size={styles.icon} />
        </View>
        <CustomText typography="Headline1" weight="bold" color="BW-jet" textAlign="center">
          {t('wallet.automaticInstruction.emptyInstructions')}
        </CustomText>
        <CustomText typography="Subtitle1" color="BW-stone" textAlign="center">
          {t('wallet.automaticInstruction.emptyInstructionsDescription')}
        </CustomText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 16 },
  box: { padding: 16, borderWidth: 1, borderRadius: 12, borderColor: colors['BW-disable'] },
  card: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 4 },
  arrow: { width: 20, height: 20 },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 48 },
  sign: { width: 118, height: 118, alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute' },
  ground: { width: 118, height: 118 },
  icon: { width: 48, height: 48 },
});
