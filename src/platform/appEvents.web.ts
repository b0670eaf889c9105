import type {
  AppEventParameters,
  StandardAppEvent,
  StandardAppEventParameter,
} from './appEvents.types';
import { presentOnly } from './eventParameters';
import { record } from './recorder';

export const logAppEvent = (name: string, parameters: AppEventParameters = {}): void =>
  record('appEvents', 'logEvent', name, presentOnly(parameters));

export const logStandardAppEvent = (
  event: StandardAppEvent,
  amount: number,
  parameters: AppEventParameters<StandardAppEventParameter>,
): void => record('appEvents', 'logStandardEvent', event, amount, presentOnly(parameters));
