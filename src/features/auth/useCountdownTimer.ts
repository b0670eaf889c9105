import { useEffect, useState } from 'react';

import { clockText } from '#/services/format/date';
import { isRecord } from '#/services/http/answerShape';
import { getJsonFromStorage, setItemToStorage } from '#/services/storage/storage';

const secondsUntil = (endTime: number) => Math.max(Math.floor((endTime - Date.now()) / 1000), 0);

interface StoredCountdown {
  endTime: number;
  /** How long it runs, in milliseconds. */
  length?: number;
}

/**
 * When a stored countdown ends or has ended. Nothing where none was ever started. Where the phone's clock was put back
 * meanwhile, it would run for hours, and begins anew.
 */
export function readEndTime(storageKey: string): number | undefined {
  const stored = getJsonFromStorage(storageKey, isCountdown);
  if (!stored) return undefined;
  const { endTime, length = Infinity } = stored;
  const latest = Date.now() + length;
  if (endTime <= latest) return endTime;
  writeEndTime(storageKey, latest);
  return latest;
}

export function writeEndTime(storageKey: string, endTime: number): void {
  const countdown: StoredCountdown = { endTime, length: Math.max(endTime - Date.now(), 0) };
  setItemToStorage(storageKey, JSON.stringify(countdown));
}

const isCountdown = (value: unknown): value is StoredCountdown =>
  isRecord(value) &&
  'endTime' in value &&
  Number.isFinite(value.endTime) &&
  (!('length' in value) || Number.isFinite(value.length));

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
    const ticker = setInterval(() => setCountdown(countOn), 1000);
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

/** The time left never grows, also when the phone's clock is put back. */
function countOn(now: typeof nothingToCount) {
  const endTime = Math.min(now.endTime, Date.now() + now.remaining * 1000 + 999);
  const remaining = secondsUntil(endTime);
  return { ...now, endTime, remaining, timerEnded: remaining === 0 };
}

const nothingToCount = { endTime: 0, remaining: 0, timerStarted: false, timerEnded: false };
