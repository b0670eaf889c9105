import { useState } from 'react';

import type { StoreShift } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { getDeliveryDate } from '#/services/format/date';
import { RadioColumns } from '#/ui/RadioColumn/RadioColumns';

import { deliveryTimes } from '../rules/deliveryTimes';

/** 1 is today, 2 tomorrow. The time is its place in that day's list, from 1. 0 is none. */
export interface PickedTime {
  day: number;
  time: number;
}

const TOMORROW = 2;

interface DeliveryTimePickerProps {
  title: string;
  shifts?: readonly StoreShift[];
  initial: PickedTime;
  /** `clock` is the picked time as "14:30". */
  onPick: (picked: PickedTime, clock: string) => void;
}

/** Two lists for the bottom sheet: the day of an order, and the time. */
export function DeliveryTimePicker({ title, shifts, initial, onPick }: DeliveryTimePickerProps) {
  const t = useTranslate();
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
      onConfirm={clock ? () => onPick(picked, clock) : undefined}
    />
  );
}
