import { useState } from 'react';

import { insiderSetUser } from '#/analytics/insider';
import {
  profileTeams,
  type ProfileUpdate,
  type UserProfile,
  userProfile,
  useProfileQuery,
  useProfileUpdateMutation,
} from '#/features/auth/data/profile';
import { translate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import { useGetMerchant } from '#/services/channel/merchant';
import { hasNoAnswer, settle, untilAnswered } from '#/services/http/answer';
import { fetchAnswer, useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { changesOf } from '#/ui/Form/changesOf';
import { useForm } from '#/ui/Form/useForm';
import { behindVeil } from '#/ui/Loading/veil';
import { QueryView } from '#/ui/Query/QueryView';
import { useOnChange } from '#/ui/Screen/useOnChange';
import { showBackEndToast } from '#/ui/Toast/backEndToast';
import { Toast } from '#/ui/Toast/Toast';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { userInformationPageViewEvent, userInformationUpdatedViewEvent } from '../events';
import { informationOf, isAsSent, updateOf, type UserInformation } from '../rules/userInformation';
import { userInformationRules } from '../rules/userInformationRules';
import { useEmailVerification } from '../useEmailVerification';
import { EmailVerificationNotice } from './EmailVerificationNotice';
import { UserInformationView } from './UserInformationView';

/** Nobody waits longer for what another phone may have changed, in milliseconds. */
const PATIENCE = 8000;

/**
 * The profile as it is by now: what another phone has changed must not be written back as it was. Where there is no answer
 * in time, the one that the page shows has to do, or people on a slow line could save nothing.
 */
const profileByNow = (shown: UserProfile): Promise<UserProfile> =>
  inTime(
    untilAnswered(() => fetchAnswer(userProfile)),
    PATIENCE,
  ).catch((error) => {
    if (hasNoAnswer(error)) return shown;
    throw error;
  });

export function UserInformationScreen() {
  const { isLoggedIn } = useAuthContext();
  const query = useProfileQuery(isLoggedIn === true);
  return <QueryView query={query}>{(profile) => <ProfileForm profile={profile} />}</QueryView>;
}

function ProfileForm({ profile }: { profile: UserProfile }) {
  const merchant = useGetMerchant();
  const teams = useAnswer(profileTeams) ?? [];
  const verification = useEmailVerification();
  const [isJustSaved, setIsJustSaved] = useState(false);
  const update = useProfileUpdate();

  const initial = informationOf(profile);

  const sendEmail = async () => {
    const isSent = await verification.sendEmail();
    if (isSent) verification.rememberSent();
    return isSent;
  };

  const save = async (values: UserInformation, forget: () => void, isStillHere: () => boolean) => {
    const now = await profileByNow(profile).catch((error) => void showBackEndToast(error));
    if (!now || !isStillHere()) return;
    const changes = changesOf(initial, values);
    const sent = updateOf({ ...informationOf(now), ...changes });
    const updated = await update(sent);
    if (updated === undefined) return;

    if (updated) insiderSetUser(updated);
    Toast.show({ text: translate('userInformation.popup.success'), icon: 'check_circle' });
    forget();
    if (!updated) return;
    setIsJustSaved(true);
    userInformationUpdatedViewEvent(merchant, updated, sent, initial, teams);
    if (updated.email && !updated.isEmailVerified) {
      setItemToStorage(StorageKeyEnum.sentEmailVerification, true);
    }
    // The profile of just now can't tell: an earlier press may have saved the address unheard.
    if (changes.email === undefined) return;
    if (updated.email) setIsJustSaved(await sendEmail());
    else verification.forgetSent();
  };
  const form = useForm({
    initial,
    rules: userInformationRules,
    onSubmit: (values, forget) => behindVeil((isStillHere) => save(values, forget, isStillHere)),
  });
  const [resend, isResending] = useOneAtATime(() =>
    behindVeil(async () => {
      if (await sendEmail()) verification.startCountdown();
    }),
  );

  useOnChange(profile, () => userInformationPageViewEvent(merchant, profile, teams));

  return (
    <UserInformationView
      form={form}
      profile={profile}
      teams={teams}
      isBusy={form.isSubmitting || isResending}
      emailNotice={
        <EmailVerificationNotice
          profile={profile}
          isSentRecently={verification.isSentRecently}
          timeLeft={verification.timeLeft}
          // What was just saved has sent its message already.
          disabled={form.isSubmitting || isResending || (isJustSaved && !form.isChanged)}
          onSend={resend}
        />
      }
    />
  );
}

/** Gives the profile as it then is, if the answer tells it. After a failure, which is told here, nothing comes back. */
function useProfileUpdate() {
  const { mutateAsync: send } = useProfileUpdateMutation();

  return async (update: ProfileUpdate): Promise<UserProfile | null | undefined> => {
    const findUpdated = async () => {
      const now = await fetchAnswer(userProfile).catch(() => undefined);
      return now && isAsSent(now, update) ? { data: now } : undefined;
    };
    try {
      return (await settle(() => send(update), findUpdated)).data;
    } catch (error) {
      // Refusals have been told.
      if (hasNoAnswer(error)) showBackEndToast(error);
      return undefined;
    }
  };
}
