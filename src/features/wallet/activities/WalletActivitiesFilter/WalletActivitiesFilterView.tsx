import { StyleSheet, View } from 'react-native';

import { DatePickerInput } from '#/ui/DatePicker/DatePickerInput';
import { type TextKey, useTranslate } from '#/i18n/translate';
import { convertIsoToDateString } from '#/services/format/date';
import { FormPage } from '#/ui/Form/FormPage';
import type { Form } from '#/ui/Form/useForm';
import { Input } from '#/ui/Input/Input';
import { Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { FilterForm } from '../../rules/activitiesFilter';

interface FieldProps<Name> {
  form: Form<FilterForm>;
  name: Name;
  label: TextKey;
}

export function WalletActivitiesFilterView({ filterForm: form }: { filterForm: Form<FilterForm> }) {
  const t = useTranslate();
  // Also when the fields hold the same again: an emptied amount is a choice.
  const isEntered = Object.keys(form.touched).length > 0;
  return (
    <FormPage
      contentStyle={styles.content}
      button={{
        color: 'primary',
        text: t('wallet.activitiesFilter.filterApply'),
        disabled: !isEntered || !form.isValid,
        onPress: form.submit,
      }}
    >
      <Heading role="heading">{t('wallet.activitiesFilter.dateRange')}</Heading>
      <View style={styles.row}>
        <DayField form={form} name="startDate" label="wallet.activitiesFilter.dateRangeStart" />
        <DayField form={form} name="endDate" label="wallet.activitiesFilter.dateRangeEnd" />
      </View>
      <Divider />
      <Heading role="heading">{t('wallet.activitiesFilter.amountRange')}</Heading>
      <View style={styles.row}>
        <AmountField form={form} name="minAmount" label="wallet.activitiesFilter.amountRangeMin" />
        <AmountField form={form} name="maxAmount" label="wallet.activitiesFilter.amountRangeMax" />
      </View>
    </FormPage>
  );
}

const Divider = () => <View style={styles.line} />;

function DayField({ form, name, label }: FieldProps<'startDate' | 'endDate'>) {
  const t = useTranslate();
  const day = form.values[name];
  return (
    <DatePickerInput
      label={t(label)}
      title={t(label)}
      selectedColor="brand-red"
      value={day && convertIsoToDateString(day)}
      isError={form.errors[name] !== undefined}
      helpText={form.errors[name]}
      viewStyle={styles.field}
      onSelected={(midnight) => {
        form.touch(name);
        form.set({ [name]: new Date(midnight).toISOString() });
      }}
    />
  );
}

function AmountField({ form, name, label }: FieldProps<'minAmount' | 'maxAmount'>) {
  const t = useTranslate();
  return (
    <Input
      label={t(label)}
      keyboardType="number-pad"
      value={form.values[name]}
      // Nothing is no bound, and neither is an empty field.
      clean={(text) => (Number(text) === 0 ? '' : text)}
      isError={form.errors[name] !== undefined}
      helpText={form.errors[name]}
      viewStyle={styles.field}
      onChangeText={(text) => {
        form.touch(name);
        form.set({ [name]: text });
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 0 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 20, marginTop: 16 },
  // Wide enough for a date: on narrow phones one stands below the other.
  field: { flexGrow: 1, flexBasis: 150 },
  line: { height: 1, marginVertical: 16, backgroundColor: colors['BW-lilia'] },
});
