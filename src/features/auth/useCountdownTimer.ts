import { useEffect, useState } from 'react';

import { clockText } from '#/services/format/date';
import { isRecord } from '#/services/http/answerShape';
import { getJsonFromStorage, setItemToStorage } from '#/services/storage/storage';

const secondsUntil = (endTime: number) => Math.max(Math.floor((endTime - Date.now()) / 1000), 0);

/** When a stored countdown ends or has ended. Nothing where none was ever started. */
export const readEndTime = (storageKey: string): number | undefined =>
  getJsonFromStorage(storageKey, isCountdown)?.endTime;

export const writeEndTime = (storageKey: string, endTime: number): void =>
  void setItemToStorage(storageKey, JSON.stringify({ endTime }));

const isCountdown = (value: unknown): value is { endTime: number } =>
  isRecord(value) && 'endTime' in value && Number.isFinite(value.endTime);

/**
 * A countdown whose end is stored, so that another screen, or the next start of the app, can go on with it.
 * The time left always follows from the end: a phone that slept catches up with its next tick.
 */
export function useCountdownTimer() {
  const [countdown, setCountdown] = useState(nothingToCount);
  const { endTime, remaining, timerStarted, timerEnded } = countdown;

  const isRunning = timerStarted && !timerEnded;
  useEffect(() => {
    if (!isRunning) return undefined;
    const ticker = setInterval(() => {
      const seconds = secondsUntil(endTime);
      setCountdown((now) => ({ ...now, remaining: seconds, timerEnded: seconds === 0 }));
    }, 1000);
    return () => clearInterval(ticker);
  }, [isRunning, endTime]);

  const onStart = async (minutes: number, storageKey: string) => {
    const end = Date.now() + minutes * 60000;
    writeEndTime(storageKey, end);
    const left = secondsUntil(end);
    setCountdown({ endTime: end, remaining: left, timerStarted: true, timerEnded: false });
  };

  const loadTimer = async (storageKey: string) => {
    const end = readEndTime(storageKey);
    if (end === undefined) return;
    const left = secondsUntil(end);
    setCountdown({ endTime: end, remaining: left, timerStarted: left > 0, timerEnded: left === 0 });
  };

  return { timer: clockText(remaining), timerStarted, timerEnded, onStart, loadTimer };
}

const nothingToCount = { endTime: 0, remaining: 0, timerStarted: false, timerEnded: false };
