import { useState } from 'react';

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
import { RadioColumns } from '../RadioColumn/RadioColumns';
import type { ColorName } from '../theme/colors';

interface DatePickerContentProps {
  title: string;
  /** In milliseconds. Without it no day is marked. */
  initialValue?: number;
  /** The newest year; the current one by default. */
  maxYear?: number;
  selectedColor?: ColorName;
  /** Receives the moment at which the chosen day begins, and the day as "05 Mart 2027". */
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

  const choose = (part: keyof typeof date) => (value: number) =>
    setDate({ ...date, [part]: value });
  const confirm = () => {
    const timestamp = dateToTimestamp(date);
    onSelectedDate(timestamp, formatDateByLocale(timestamp));
  };

  return (
    <RadioColumns
      title={title}
      color={selectedColor}
      columns={[
        { title: t('day'), choices: days, selected: date.day, onSelect: choose('day') },
        { title: t('month'), choices: getMonth(), selected: date.month, onSelect: choose('month') },
        { title: t('year'), choices: years, selected: date.year, onSelect: choose('year') },
      ]}
      onConfirm={isComplete ? confirm : undefined}
    />
  );
}

const choicesOf = (values: (string | number)[]): Choice[] =>
  values.map((value) => ({ title: String(value), value: Number(value) }));
