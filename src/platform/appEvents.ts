import type {
  AppEventParameters,
  StandardAppEvent,
  StandardAppEventParameter,
} from './appEvents.types';
import { report } from './attempt';
import { facebook } from './facebookLibrary';

const events = facebook?.AppEventsLogger;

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
