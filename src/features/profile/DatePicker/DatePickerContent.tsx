import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import {
  type Choice,
  dateToTimestamp,
  formatDateByLocale,
  getDaysInMonth,
  getMonth,
  getYears,
  timestampToDate,
} from '#/services/format/date';
import { Button } from '#/ui/Button/Button';
import { RadioBox } from '#/ui/RadioBox/RadioBox';
import { CustomText } from '#/ui/Text/Text';
import { type ColorName, colors } from '#/ui/theme/colors';

interface DatePickerContentProps {
  title: string;
  /** In milliseconds. Without it no day is marked. */
  initialValue?: number;
  /** The newest year; the current one by default. */
  maxYear?: number;
  selectedColor?: ColorName;
  /** Receives the local midnight of the chosen day, and the day as "05 Mart 2027". */
  onSelectedDate: (date: number, text: string) => void;
}

/** Three lists for the bottom sheet, from which a day is put together. */
export function DatePickerContent({
  title,
  initialValue,
  maxYear,
  selectedColor,
  onSelectedDate,
}: DatePickerContentProps) {
  const t = useTranslate();
  const [date, setDate] = useState(() => timestampToDate(initialValue));
  const days = choicesOf(getDaysInMonth(date.year || undefined, date.month));
  const years = choicesOf(getYears(maxYear));
  // A shorter month may lack the chosen day.
  const isComplete =
    date.month > 0 && date.year > 0 && days.some(({ value }) => value === date.day);

  const confirm = () => {
    const timestamp = dateToTimestamp(date);
    onSelectedDate(timestamp, formatDateByLocale(timestamp));
  };

  return (
    <View style={styles.body}>
      <CustomText typography="Headline1" weight="bold" color="BW-jet" role="heading">
        {title}
      </CustomText>
      <View style={styles.columns}>
        <Column
          title={t('day')}
          choices={days}
          selected={date.day}
          selectedColor={selectedColor}
          onSelect={(day) => setDate({ ...date, day })}
        />
        <Column
          title={t('month')}
          choices={getMonth()}
          selected={date.month}
          selectedColor={selectedColor}
          onSelect={(month) => setDate({ ...date, month })}
        />
        <Column
          title={t('year')}
          choices={years}
          selected={date.year}
          selectedColor={selectedColor}
          onSelect={(year) => setDate({ ...date, year })}
        />
      </View>
      <Button
        size="large"
        text={t('datePicker.confirmButton')}
        color={selectedColor}
        disabled={!isComplete}
        onPress={confirm}
      />
    </View>
  );
}

const choicesOf = (values: (string | number)[]): Choice[] =>
  values.map((value) => ({ title: String(value), value: Number(value) }));

interface ColumnProps {
  title: string;
  choices: Choice[];
  selected: number;
  selectedColor?: ColorName;
  onSelect: (value: number) => void;
}

function Column({ title, choices, selected, selectedColor, onSelect }: ColumnProps) {
  const [openedAt] = useState(() => choices.findIndex(({ value }) => value === selected));

  return (
    <View style={styles.column} role="radiogroup" aria-label={title}>
      <CustomText typography="Subtitle1" weight="bold" color="BW-stone">
        {title}
      </CustomText>
      <BottomSheetFlatList
        data={choices}
        extraData={selected}
        keyExtractor={({ title: key }: Choice) => key}
        renderItem={({ item }: { item: Choice }) => (
          <View style={styles.row}>
            <RadioBox
              title={item.title}
              checked={item.value === selected}
              selectedColor={selectedColor}
              onChange={() => onSelect(item.value)}
            />
          </View>
        )}
        getItemLayout={(_: unknown, index: number) => ({
          index,
          length: ROW_HEIGHT,
          offset: index * ROW_HEIGHT,
        })}
        initialScrollIndex={Math.max(openedAt, 0)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      />
      <LinearGradient
        colors={[`${colors['BW-white']}00`, colors['BW-white']]}
        style={styles.fade}
      />
    </View>
  );
}

const ROW_HEIGHT = 40;
const FADE_HEIGHT = 32;

const styles = StyleSheet.create({
  body: { flex: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  columns: { flex: 1, flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 8 },
  rows: { paddingBottom: FADE_HEIGHT },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  fade: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
});
