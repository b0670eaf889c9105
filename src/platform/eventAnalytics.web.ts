import { record } from './recorder';

export const setDefaultEventParameters = (parameters: Record<string, string>): void =>
  record('eventAnalytics', 'setDefaultEventParameters', parameters);
