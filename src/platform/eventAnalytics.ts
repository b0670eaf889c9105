import {
  type Analytics,
  getAnalytics,
  getAppInstanceId,
  logEvent as sendEvent,
  setDefaultEventParameters as setDefaults,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';

import { attempt, report } from './attempt';
import { type EventParameters, presentOnly } from './eventParameters';

/** A build without the service's settings reports nothing. */
const isSetUp = () => (attempt(getApps) ?? []).length > 0;

const withAnalytics = (call: (analytics: Analytics) => unknown) =>
  report(() => isSetUp() && call(getAnalytics()));

export const logEvent = (name: string, parameters: EventParameters = {}): void =>
  withAnalytics((analytics) => sendEvent(analytics, name, presentOnly(parameters)));

/** Parameters that go out with every event from now on. */
export const setDefaultEventParameters = (parameters: Record<string, string>): void =>
  withAnalytics((analytics) => setDefaults(analytics, parameters));

/** To whom the events belong from now on. */
export const setAnalyticsUserId = (id: string): void =>
  withAnalytics((analytics) => setUserId(analytics, id));

/** Replaces the named properties of the user and leaves the others. */
export const setAnalyticsUserProperties = (properties: Record<string, string>): void =>
  withAnalytics((analytics) => setUserProperties(analytics, properties));

/** The service's own id of this installation. */
export const readAppInstanceId = async (): Promise<string | null> =>
  isSetUp() ? getAppInstanceId(getAnalytics()) : null;
