import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import type { Form } from '#/ui/Form/useForm';
import { Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { frame } from '#/ui/theme/frame';
import { Touchable } from '#/ui/Touchable/Touchable';

import { AmountField } from '../../AmountField';
import { withoutZero } from '../../rules/amount';
import { PRESETS, selectedPreset, type TopUpForm } from '../../rules/topUp';

interface TopUpAmountProps {
  form: Form<TopUpForm>;
  onSelectAmount: (index: number) => void;
}

export function TopUpAmount({ form, onSelectAmount }: TopUpAmountProps) {
  const t = useTranslate();
  return (
    <View style={styles.section}>
      <Heading>{t('wallet.topUp.topUp')}</Heading>
      <View style={styles.presets} accessibilityRole="radiogroup">
        {PRESETS.map((amount, index) => {
          const isChosen = index === selectedPreset(form.values);
          return (
            <Touchable
              key={amount}
              accessibilityRole="radio"
              aria-checked={isChosen}
              style={[styles.preset, isChosen && styles.chosen]}
              onPress={() => onSelectAmount(index)}
            >
              <Label color={isChosen ? 'BW-white' : 'BW-jet'}>{`${amount} TL`}</Label>
            </Touchable>
          );
        })}
      </View>
      <AmountField
        label={t('wallet.topUp.enterAmount')}
        isRequired
        clean={withoutZero}
        value={form.values.amount}
        error={form.errors.amount}
        onChange={(amount) => form.set({ amount, isSelectedAmount: false })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  presets: { flexDirection: 'row', gap: 8 },
  preset: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    ...frame,
    borderColor: colors['BW-disable'],
  },
  chosen: { borderColor: colors['brand-red'], backgroundColor: colors['brand-red'] },
});
