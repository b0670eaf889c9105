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
import { RadioColumn } from '../RadioColumn/RadioColumn';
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
  const parts = [
    ['day', days],
    ['month', getMonth()],
    ['year', choicesOf(getYears(maxYear))],
  ] as const;
  // A shorter month may lack the chosen day.
  const isComplete =
    date.month > 0 && date.year > 0 && days.some(({ value }) => value === date.day);

  const confirm = () => {
    const timestamp = dateToTimestamp(date);
    onSelectedDate(timestamp, formatDateByLocale(timestamp));
  };

  return (
    <RadioColumns title={title} color={selectedColor} onConfirm={isComplete ? confirm : undefined}>
      {parts.map(([part, choices]) => (
        <RadioColumn
          key={part}
          title={t(part)}
          choices={choices}
          selected={date[part]}
          selectedColor={selectedColor}
          onSelect={(value) => setDate({ ...date, [part]: value })}
        />
      ))}
    </RadioColumns>
  );
}

const choicesOf = (values: (string | number)[]): Choice[] =>
  values.map((value) => ({ title: String(value), value: Number(value) }));
