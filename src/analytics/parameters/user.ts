/*
 * Maps a user's profile to the event fields about the user, and turns the team, the gender and the
 * age into texts.
 */
import type { ProfileTeam, UserProfile } from '#/features/auth/data/profile';
import { GenderEnum } from '#/services/enums/userEnums';
import { calculateAge } from '#/services/format/date';

/**
 * Without a profile most fields are undefined, but the birth date is an empty text and the email
 * permission is false, since only an exact true counts for it.
 */
export const prepareUserInfoParamsForEvents = (profile?: UserProfile, teamName?: string) => ({
  user_first_name: profile?.firstname,
  user_surname: profile?.lastname,
  user_phone: profile?.telephoneNumber,
  user_gender: getGenderTextTernary(profile?.gender),
  user_signup_date: profile?.createdAt,
  user_birthdate: profile?.birthDate ?? '',
  user_age: calculateAge(profile?.birthDate),
  sms_permission: profile?.isSmsPermitted,
  user_email: profile?.email,
  user_email_verified: profile?.isApproved,
  email_permission: profile?.isEmailPermitted === true,
  user_team: teamName,
  notification_permission: profile?.isPushNotificationPermitted,
  user_uid: profile?.uid,
  user_loyalty: profile?.isWallet,
});

/**
 * An unknown team and a team with an empty name both get the fallback text.
 */
export const userTeamName = (teams?: ProfileTeam[], teamId?: ProfileTeam['teamId']): string =>
  teams?.find((team) => team.teamId === teamId)?.name || 'Belirtmek istemiyorum';

/**
 * A missing gender and any number other than the two known ones end as 'No Gender'.
 */
export function getGenderTextTernary(gender?: number): 'Male' | 'Female' | 'No Gender' {
  if (gender === GenderEnum.MALE) return 'Male';
  return gender === GenderEnum.FEMALE ? 'Female' : 'No Gender';
}

/** The age in whole years, as a text. */
export const calculateUserAge = (birthDate?: string): string =>
  String(calculateAge(birthDate) ?? '');
