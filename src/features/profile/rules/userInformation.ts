import type { ProfileUpdate, UserProfile } from '#/features/auth/data/profile';
import { formatBirthDate } from '#/services/format/birthDate';

/** What a person may change of their data. */
export interface UserInformation {
  firstname: string;
  lastname: string;
  email: string;
  /** As it was stored, or the day that was picked. */
  birthDate: string | Date;
  gender: number;
  teamId: number | '';
}

/** Of somebody who doesn't want to say. */
const NO_GENDER = 3;

export const informationOf = (profile: UserProfile): UserInformation => ({
  firstname: profile.firstname ?? '',
  lastname: profile.lastname ?? '',
  email: profile.email ?? '',
  birthDate: profile.birthDate ?? '',
  gender: profile.gender ?? NO_GENDER,
  teamId: profile.teamId ?? '',
});

/** A birth date that nobody has entered is left out. */
export const updateOf = ({
  birthDate,
  gender,
  teamId,
  ...rest
}: UserInformation): ProfileUpdate => ({
  ...rest,
  ...(birthDate !== '' && { birthDate }),
  gender,
  teamId,
});

/** Whether the profile holds what was sent. */
export const isAsSent = (profile: UserProfile, sent: ProfileUpdate): boolean =>
  written(updateOf(informationOf(profile))) === written(sent);

/** The back end may write the same day in another way. */
const written = ({ birthDate = '', ...rest }: ProfileUpdate) =>
  JSON.stringify([
    formatBirthDate(birthDate),
    rest.firstname,
    rest.lastname,
    rest.email,
    rest.gender,
    rest.teamId,
  ]);
