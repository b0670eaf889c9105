import { useEffect, useEffectEvent } from 'react';

import { type UserProfile, useProfileQuery } from '#/features/auth/data/profile';
import { report } from '#/platform/attempt';
import { nationalNumber } from '#/services/format/phoneNumber';
import { useAuthContext } from '#/services/session/auth.context';
import { getItemFromStorage, setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

/** Much goes by whether somebody has a wallet: a profile that could not be had is asked for again, in milliseconds. */
const RETRY_AFTER = 5000;

/**
 * A sign-in by Apple, Google or Facebook brings tokens alone: whose they are, the profile tells. The card network
 * and the recommendations go by it.
 */
export function useOwner(): void {
  const { isLoggedIn = false, setPhoneNumber } = useAuthContext();
  const { data: profile } = useProfileQuery(isLoggedIn, RETRY_AFTER);

  const keepOwner = useEffectEvent(({ uid, countryCode, ...owner }: UserProfile) => {
    if (!isLoggedIn || !uid || getItemFromStorage(StorageKeyEnum.UserId)) return;
    setItemToStorage(StorageKeyEnum.UserId, uid);
    const phoneNumber = nationalNumber(owner.telephoneNumber, countryCode);
    setPhoneNumber(phoneNumber, countryCode ?? '', owner.countryShortCode ?? '');
  });
  useEffect(() => {
    // Nothing stands around this: a malformed profile must not end the app.
    if (profile) report(() => keepOwner(profile));
  }, [profile]);
}
