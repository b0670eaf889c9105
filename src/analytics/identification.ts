import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex } from '@noble/hashes/utils';

import type { ProfileTeam, UserProfile } from '#/features/auth/data/profile';
import {
  readAppInstanceId,
  setAnalyticsUserId,
  setAnalyticsUserProperties,
} from '#/platform/eventAnalytics';
import { logger } from '#/services/logger/logger';

import { calculateUserAge, getGenderTextTernary } from './parameters/user';

/** Counts the users that were identified. An installation's id that was asked for before comes too late. */
let identifications = 0;

export function setUserForFirebase(
  isLoggedIn: boolean,
  profile?: UserProfile,
  teams?: ProfileTeam[],
): void {
  identifications += 1;
  setAnalyticsUserId(profile?.uid ?? '');
  setAnalyticsUserProperties({
    uid: profile?.uid ?? '',
    user_loyalty: profile?.isWallet ? 'Loyalty' : 'nonLoyalty',
    user_status: isLoggedIn ? 'Login' : 'Logout',
    user_type_1: teams?.find(({ teamId }) => teamId === profile?.teamId)?.name ?? '',
    user_age: calculateUserAge(profile?.birthDate),
    user_gender: getGenderTextTernary(profile?.gender),
    user_phone: analyticsPhoneNumber(profile?.telephoneNumber),
    sms_permission: onOrOff(profile?.isSmsPermitted),
    email_permission: onOrOff(profile?.isEmailPermitted),
    notification_permission: onOrOff(profile?.isPushNotificationPermitted),
    veskopay_count: '',
    coupon_count: '',
    campaign_count: '',
    earn_count: '',
    last_transaction_restaurant: '',
    email_approved: profile?.isEmailVerified ? 'true' : 'false',
  });
}

/** Lets the events of a guest, and of a user who is not known yet, belong to this installation. */
export async function getAppInstanceId(): Promise<string | null | undefined> {
  const before = identifications;
  try {
    const id = await readAppInstanceId();
    if (identifications === before) setAnalyticsUserId(id ?? '');
    return id;
  } catch (error) {
    logger.error('Error fetching App Instance ID: ', String(error));
    return undefined;
  }
}

/** The service must not learn the number, and takes no property longer than this. */
export const analyticsPhoneNumber = (phoneNumber?: string): string =>
  handleSha256(phoneNumber).slice(0, 36);

/** Worked out at once: the platforms' own digests come when the user's properties are long sent. */
export const handleSha256 = (text?: string): string => (text ? bytesToHex(sha256(text)) : '');

const onOrOff = (isPermitted?: boolean) => (isPermitted ? 'ON' : 'OFF');
