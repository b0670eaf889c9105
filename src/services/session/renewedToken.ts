import { getBooleanItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { authorization } from './refusedToken';

/** In milliseconds. */
const GLANCE = 200;

/**
 * A token that the back end has refused is renewed behind the page. Tells whether the user has another one than the
 * refused by now, or gets one within this time, in milliseconds.
 */
export async function isTokenRenewed(refused: string | undefined, patience: number) {
  for (let waited = 0; waited < patience; waited += GLANCE) {
    if (getBooleanItemFromStorage(StorageKeyEnum.IsLoggedIn) !== true) return false;
    const shown = authorization();
    if (shown && shown !== refused) return true;
    await new Promise((resolve) => setTimeout(resolve, GLANCE));
  }
  return false;
}
