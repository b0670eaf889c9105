import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

/** New code starts within this time, or not at all. In milliseconds. */
const RESTART = 60_000;

/** What has launched the app has one turn: none after a sign-out, when all pages open anew, nor when new code starts. */
let hadTurn = wasRestarted();

/** Whether whatever has launched the app is to be followed now. */
export function takeTurn(): boolean {
  const isFirst = !hadTurn;
  hadTurn = true;
  return isFirst;
}

/** The phone gives the code that starts next the same link. */
export function noteRestart(): void {
  setItemToStorage(StorageKeyEnum.RestartedAt, String(Date.now()));
}

function wasRestarted(): boolean {
  const restartedAt = Number(getItemFromStorage(StorageKeyEnum.RestartedAt));
  removeItemFromStorage(StorageKeyEnum.RestartedAt);
  return Date.now() - restartedAt < RESTART;
}
