import type { ProfileTeam, UserProfile } from '#/features/auth/data/profile';
import type { EventParameters } from '#/platform/eventParameters';
import {
  logToRecording,
  recordSessionEvent,
  setRecording,
  setRecordedUserVariables,
  startRecordedPage,
} from '#/platform/sessionRecording';
import type { AppSettings } from '#/services/appSettings/appSettings';
import type { Merchant } from '#/services/channel/merchant';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { fullStoryEnabled } from '#/services/query/appState';
import { queryClient } from '#/services/query/queryClient';
import { withoutSecretsInText } from '#/services/secrets';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { prepareChannelInfoParamsForEvents } from './parameters/channel';
import { getGenderTextTernary, userTeamName } from './parameters/user';

/** Records, or stops recording, as the operator's settings say. Returns which of the two it is. */
export function switchRecording({ generalSettings }: AppSettings): boolean {
  const isWanted = generalSettings?.isFullStoryActive === true;
  fullStoryEnabled.write(isWanted);
  setRecording(isWanted);
  // What was said before the recorder ran is lost to it.
  if (isWanted) {
    setRecordedUserVariables({ sessionId: getItemFromStorage(StorageKeyEnum.SessionId) });
  }
  return isWanted;
}

/** The operator's switch for session recording; nothing while the settings have not arrived. */
export async function getFullStoryenabled(): Promise<boolean | undefined> {
  // The switch counts as it stands once the caller's work is done.
  await Promise.resolve();
  return queryClient.getQueryData<boolean>(appKeyFactory.fullStoryEnabled);
}

/** While recording is off, what happens is dropped for good. */
async function whileRecording(send: () => void): Promise<void> {
  if ((await getFullStoryenabled()) === true) send();
}

export function fullstoryEvent(name: string, properties: EventParameters = {}): void {
  // Callers go on using their record for the next service.
  const sent = { ...properties };
  void whileRecording(() => recordSessionEvent(name, sent));
}

/** What happens on a page: the channel and the page's name stand before what else there is to say. */
export const fullstoryPageEvent = (
  name: string,
  merchant: Merchant,
  page?: string,
  properties?: EventParameters,
): void =>
  fullstoryEvent(name, {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    ...properties,
  });

export function fullstoryPage(name: string, merchant: Merchant, isLoggedIn?: boolean): void {
  const properties = prepareChannelInfoParamsForEvents(merchant, isLoggedIn);
  void whileRecording(() => startRecordedPage(name, properties));
}

export function setUserForFullstory(profile?: UserProfile, teams?: ProfileTeam[]): void {
  const variables = {
    displayName: `${profile?.firstname ?? ''} ${profile?.lastname ?? ''}`,
    email: profile?.email,
    phoneNumber: profile?.telephoneNumber,
    user_first_name: profile?.firstname,
    user_surname: profile?.lastname,
    user_gender: getGenderTextTernary(profile?.gender),
    user_birthdate: profile?.birthDate ?? '',
    sms_permission: profile?.isSmsPermitted,
    email_permission: profile?.isEmailPermitted,
    user_team: userTeamName(teams, profile?.teamId),
    notification_permission: profile?.isPushNotificationPermitted,
    user_uid: profile?.uid,
    user_loyalty: profile?.isWallet ? 'Loyalty' : 'nonLoyalty',
    user_email_verified: profile?.isApproved,
  };
  void whileRecording(() => setRecordedUserVariables(variables));
}

/** Lines of the recording's log are written whatever the switch says. */
export const fullstoryInfoLog = (text: string): void =>
  logToRecording('Log', withoutSecretsInText(text));

export const fullstoryErrorLog = (text: string): void =>
  logToRecording('Error', withoutSecretsInText(text));
