import Constants from 'expo-constants';
import type * as Library from 'react-native-fbsdk-next';

import type {
  AppEventParameters,
  StandardAppEvent,
  StandardAppEventParameter,
} from './appEvents.types';
import { attempt, report } from './attempt';

/** The library's plugin writes the service's settings into the native projects. */
const isSetUp = (Constants.expoConfig?.plugins ?? []).flat().includes('react-native-fbsdk-next');

// The library cannot be imported: without those settings, that alone can end the app.
const library = attempt((): typeof Library | undefined =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  isSetUp ? require('react-native-fbsdk-next') : undefined,
);
const events = library?.AppEventsLogger;

export const logAppEvent = (name: string, parameters: AppEventParameters = {}): void =>
  report(() => events?.logEvent(name, renamed(parameters, {})));

/** An event that the service knows, with the amount that it sums up. */
export const logStandardAppEvent = (
  event: StandardAppEvent,
  amount: number,
  parameters: AppEventParameters<StandardAppEventParameter>,
): void =>
  report(() =>
    events?.logEvent(events.AppEvents[event], amount, renamed(parameters, events.AppEventParams)),
  );

/** The parameters that have a value, under the service's own names. */
function renamed(parameters: AppEventParameters, names: Partial<Record<string, string>>) {
  const sent: Record<string, string | number> = {};
  Object.entries(parameters).forEach(([name, value]) => {
    if (value !== undefined) sent[names[name] ?? name] = value;
  });
  return sent;
}
