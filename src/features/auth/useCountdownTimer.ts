import { useEffect, useState } from 'react';

import { clockText } from '#/services/format/date';
import { isRecord } from '#/services/http/answerShape';
import { getJsonFromStorage, setItemToStorage } from '#/services/storage/storage';

const secondsUntil = (endTime: number) => Math.max(Math.floor((endTime - Date.now()) / 1000), 0);

/** When a stored countdown ends or has ended. Nothing where none was ever started. */
export const readEndTime = (storageKey: string): number | undefined =>
  getJsonFromStorage(storageKey, isCountdown)?.endTime;

const isCountdown = (value: unknown): value is { endTime: number } =>
  isRecord(value) && 'endTime' in value && Number.isFinite(value.endTime);

/**
 * A countdown whose end is stored, so that another screen, or the next start of the app, can go on with it.
 * The time left always follows from the end: a phone that slept catches up with its next tick.
 */
export function useCountdownTimer() {
  const [endTime, setEndTime] = useState<number | null>(null);
  const [remaining, setRemaining] = useState(0);
  const [timerStarted, setTimerStarted] = useState(false);
  const [timerEnded, setTimerEnded] = useState(false);

  useEffect(() => {
    if (endTime === null) return undefined;
    const ticker = setInterval(() => {
      const seconds = secondsUntil(endTime);
      setRemaining(seconds);
      if (seconds > 0) return;
      clearInterval(ticker);
      setTimerEnded(true);
    }, 1000);
    return () => clearInterval(ticker);
  }, [endTime]);

  const onStart = async (minutes: number, storageKey: string) => {
    const end = Date.now() + minutes * 60000;
    setItemToStorage(storageKey, JSON.stringify({ endTime: end }));
    setEndTime(end);
    setRemaining(secondsUntil(end));
    setTimerStarted(true);
    setTimerEnded(false);
  };

  const loadTimer = async (storageKey: string) => {
    const end = readEndTime(storageKey);
    if (end === undefined) return;
    const seconds = secondsUntil(end);
    setRemaining(seconds);
    setTimerStarted(seconds > 0);
    setTimerEnded(seconds === 0);
    setEndTime(seconds > 0 ? end : null);
  };

  return { timer: clockText(remaining), timerStarted, timerEnded, onStart, loadTimer };
}
