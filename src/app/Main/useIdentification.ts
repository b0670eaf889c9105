import { useEffect } from 'react';

import { setUserForFullstory } from '#/analytics/fullstory';
import { getAppInstanceId, setUserForFirebase } from '#/analytics/identification';
import { insiderSetUser } from '#/analytics/insider';
import { metaEventSignUp } from '#/analytics/meta';
import { useProfileQuery, useProfileTeamQuery } from '#/features/auth/data/profile';
import { report } from '#/platform/attempt';
import { useAuthContext } from '#/services/session/auth.context';

/**
 * Tells the outside services whose events they receive. Before the launch is over the engagement service has not
 * started, and would not hear it.
 */
export function useIdentification(isLaunched: boolean): void {
  const { isLoggedIn = false } = useAuthContext();
  const { data: profile, isFetchedAfterMount: isProfileFetched } = useProfileQuery(isLoggedIn);
  const { data: teams, isFetchedAfterMount: areTeamsFetched } = useProfileTeamQuery(isLoggedIn);

  useEffect(() => {
    if (!isLoggedIn || !profile || !isProfileFetched || !areTeamsFetched) {
      void getAppInstanceId();
    } else if (teams) {
      report(() => setUserForFullstory(profile, teams));
      report(() => setUserForFirebase(isLoggedIn, profile, teams));
    }
  }, [isLoggedIn, profile, teams, isProfileFetched, areTeamsFetched]);

  useEffect(() => {
    if (!isLaunched || !isLoggedIn || !profile) return;
    report(() => insiderSetUser(profile));
    report(() => metaEventSignUp(profile));
  }, [isLaunched, isLoggedIn, profile]);
}
