import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

import type { CrashReportSettings, CrashUser } from './crashReports.types';

export function startCrashReports({ mayShowScreen, ...settings }: CrashReportSettings): void {
  Sentry.init({
    ...settings,
    attachScreenshot: true,
    beforeScreenshot: () => mayShowScreen(),
    enableCaptureFailedRequests: false,
    enableAppHangTracking: false,
    profilesSampleRate: 1,
  });
}

/** For an error that the app has caught, so that it is known all the same. */
export const reportCrash = (error: Error): void => void Sentry.captureException(error);

export const setCrashTag = (name: string, value: string): void => Sentry.setTag(name, value);

export const setCrashUser = (user: CrashUser): void => Sentry.setUser(user);

export const withCrashReports = <P extends Record<string, unknown>>(Root: ComponentType<P>) =>
  Sentry.wrap(Root);
