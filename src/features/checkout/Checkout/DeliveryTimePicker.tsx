import { useState } from 'react';

import type { StoreShift } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { convertToIsoDate, getDeliveryDate } from '#/services/format/date';
import { RadioColumns } from '#/ui/RadioColumn/RadioColumns';

import { deliveryTimes } from '../rules/deliveryTimes';

export const TODAY = 1;
export const TOMORROW = 2;

/** The day is one of the two above. The time is its place in that day's list, from 1. 0 is none. */
export interface PickedTime {
  day: number;
  time: number;
}

interface DeliveryTimePickerProps {
  title: string;
  shifts?: readonly StoreShift[];
  initial: PickedTime;
  onPick: (picked: PickedTime, date: Date) => void;
}

/** Two lists for the bottom sheet: the day of an order, and the time. */
export function DeliveryTimePicker({ title, shifts, initial, onPick }: DeliveryTimePickerProps) {
  const t = useTranslate();
  // Past midnight "Yarın" still means the day that people have read it for.
  const [openedAt] = useState(Date.now);
  const { today, tomorrow } = deliveryTimes(shifts);
  const days = getDeliveryDate().filter(
    ({ value }) => (value === TOMORROW ? tomorrow : today).length > 0,
  );
  const [picked, setPicked] = useState({ ...initial, day: initial.day || (days[0]?.value ?? 0) });
  const times = picked.day === TOMORROW ? tomorrow : today;
  const clock = times.find(({ value }) => value === picked.time)?.title;

  return (
    <RadioColumns
      title={title}
      columns={[
        {
          title: t('delivery-date'),
          choices: days,
          selected: picked.day,
          onSelect: (day) => setPicked({ ...picked, day }),
        },
        {
          title: t('delivery-time'),
          choices: times,
          selected: picked.time,
          onSelect: (time) => setPicked({ ...picked, time }),
        },
      ]}
      onConfirm={
        clock ? () => onPick(picked, convertToIsoDate(picked.day, clock, openedAt)) : undefined
      }
    />
  );
}
