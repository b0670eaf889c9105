import { useEffect } from 'react';

import { onReturnToApp } from '#/platform/appActivity';
import { fetchUpdate, startUpdate } from '#/platform/appUpdates';
import { logger } from '#/services/logger/logger';
import { navigationRef } from '#/services/navigation/navigationRef';
import { isAnythingUnderWay } from '#/services/underWay';

import { noteRestart } from './Main/launchLink';
import { hasLinkJustCome } from './useArrivingLinks';

/** The system's own questions hide the app, too. Nobody takes that long to answer them. In milliseconds. */
const A_WHILE = 60_000;

/** A link that brings people back comes with them. */
const MOMENT = 1000;

/** All other pages may hold what people have begun: a form, a choice, a payment. */
const PAGES_WITHOUT_WORK = ['Split', 'MainTab'];

/**
 * Fetches new code when people come back to the app, and starts it when they come back another time, where that costs
 * them nothing. Whoever always leaves in the middle of something gets it when the phone next starts the app.
 */
export function useCodeUpdates(): void {
  useEffect(() => {
    let isFetched = false;
    let leftAt = Date.now();

    const comeBack = async () => {
      if (!isFetched) {
        isFetched = await fetchUpdate();
      } else if (Date.now() - leftAt > A_WHILE) {
        await new Promise((resolve) => setTimeout(resolve, MOMENT));
        if (!mayStartAnew()) return;
        noteRestart();
        await startUpdate();
      }
    };
    return onReturnToApp(
      () => void comeBack().catch((error) => logger.error('Update error', String(error))),
      () => (leftAt = Date.now()),
    );
  }, []);
}

const mayStartAnew = () =>
  navigationRef.isReady() &&
  navigationRef.getRootState()?.routes.every(({ name }) => PAGES_WITHOUT_WORK.includes(name)) &&
  !isAnythingUnderWay() &&
  !hasLinkJustCome();
