import { newUuid } from '#/platform/uuid';
import { isRecord } from '#/services/http/answerShape';
import { perSession } from '#/services/session/currentSession';

import {
  getItemFromStorage,
  getJsonFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from './storage';
import { StorageKeyEnum } from './storageKeys';

interface Kept {
  value: unknown;
  keptAt: number;
}

/** Whose profile isn't known yet: what is kept for them ends with their session, since nobody could say who they were. */
const stranger = perSession(newUuid);

/**
 * What a key holds for the user who is signed in, as about their money. It waits on the phone while they are signed out,
 * and nobody else ever hears of it. The lifetime is in milliseconds.
 */
export function keptForUser<T>(
  key: string,
  isReadable: (value: unknown) => value is T,
  lifetime: number,
) {
  const readAll = () =>
    Object.entries(getJsonFromStorage(key, isRecord) ?? {}).filter(
      (entry): entry is [string, Kept] =>
        isKept(entry[1]) && Date.now() - entry[1].keptAt < lifetime,
    );
  const userNow = () => getItemFromStorage(StorageKeyEnum.UserId) || stranger();
  const isMine = ([owner]: [string, Kept]) => owner === userNow() || owner === stranger();

  const store = (entries: [string, Kept][]) =>
    entries.length > 0
      ? setItemToStorage(key, JSON.stringify(Object.fromEntries(entries)))
      : removeItemFromStorage(key);
  const others = () => readAll().filter((entry) => !isMine(entry));

  return {
    read: (): T | undefined => {
      const value = readAll().find(isMine)?.[1].value;
      return isReadable(value) ? value : undefined;
    },
    write: (value: T): void =>
      void store([...others(), [userNow(), { value, keptAt: Date.now() }]]),
    forget: (): void => void store(others()),
  };
}

const isKept = (value: unknown): value is Kept =>
  isRecord(value) && 'keptAt' in value && typeof value.keptAt === 'number' && 'value' in value;
