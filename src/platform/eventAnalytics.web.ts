import { type EventParameters, presentOnly } from './eventParameters';
import { record } from './recorder';

export const logEvent = (name: string, parameters: EventParameters = {}): void =>
  record('eventAnalytics', 'logEvent', name, presentOnly(parameters));

export const setDefaultEventParameters = (parameters: Record<string, string>): void =>
  record('eventAnalytics', 'setDefaultEventParameters', parameters);

export const setAnalyticsUserId = (id: string): void => record('eventAnalytics', 'setUserId', id);

export const setAnalyticsUserProperties = (properties: Record<string, string>): void =>
  record('eventAnalytics', 'setUserProperties', properties);

export const readAppInstanceId = async (): Promise<string | null> => 'browser';
