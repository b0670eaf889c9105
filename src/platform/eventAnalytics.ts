import { report } from './attempt';
import { type EventParameters, presentOnly } from './eventParameters';
import { firebase } from './firebaseLibrary';

const library = firebase?.analytics;

export const logEvent = (name: string, parameters: EventParameters = {}): void =>
  report(() => library?.logEvent(library.getAnalytics(), name, presentOnly(parameters)));

/** Parameters that go out with every event from now on. */
export const setDefaultEventParameters = (parameters: Record<string, string>): void =>
  report(() => library?.setDefaultEventParameters(library.getAnalytics(), parameters));

/** To whom the events belong from now on. */
export const setAnalyticsUserId = (id: string): void =>
  report(() => library?.setUserId(library.getAnalytics(), id));

/** Replaces the named properties of the user and leaves the others. */
export const setAnalyticsUserProperties = (properties: Record<string, string>): void =>
  report(() => library?.setUserProperties(library.getAnalytics(), properties));

/** The service's own id of this installation. */
export const readAppInstanceId = async (): Promise<string | null> =>
  library ? library.getAppInstanceId(library.getAnalytics()) : null;
