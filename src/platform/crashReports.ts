import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

import type { CrashReportSettings, CrashUser } from './crashReports.types';

export function startCrashReports({
  mayShowScreen,
  withoutSecrets,
  ...settings
}: CrashReportSettings): void {
  const cleaned = (text: string | undefined) => text && withoutSecrets(text);
  const cleanedStep = ({ message, data, ...step }: Sentry.Breadcrumb): Sentry.Breadcrumb => {
    // Lines of the console come as text and again as what was written.
    const { url, arguments: _, ...rest } = data ?? {};
    return {
      ...step,
      message: cleaned(message),
      data: { ...rest, ...(url && { url: cleaned(url) }) },
    };
  };

  Sentry.init({
    ...settings,
    ...NATIVE_SETTINGS,
    integrations: [Sentry.screenshotIntegration()],
    beforeScreenshot: () => mayShowScreen(),
    beforeBreadcrumb: cleanedStep,
    beforeSend: (event) => ({
      ...event,
      message: cleaned(event.message),
      breadcrumbs: event.breadcrumbs?.map(cleanedStep),
      exception: event.exception && {
        values: event.exception.values?.map((one) => ({ ...one, value: cleaned(one.value) })),
      },
    }),
    enableCaptureFailedRequests: false,
    enableAppHangTracking: false,
    profilesSampleRate: 1,
  });
}

/**
 * The native part can be asked nothing: it takes no pictures, and on iPhones it doesn't note the addresses of
 * requests either. This side does both, and asks.
 */
const NATIVE_SETTINGS = { attachScreenshot: false, enableNetworkBreadcrumbs: false };

/** For an error that the app has caught, so that it is known all the same. */
export const reportCrash = (error: Error): void => void Sentry.captureException(error);

export const setCrashTag = (name: string, value: string): void => Sentry.setTag(name, value);

export const setCrashUser = (user: CrashUser): void => Sentry.setUser(user);

export const withCrashReports = <P extends Record<string, unknown>>(Root: ComponentType<P>) =>
  Sentry.wrap(Root);
