/*
 * Records what would go to the crash service, and sends nothing. Of the settings only the enabled
 * flag is kept, and of an error only its message. The root component comes back as it is, without
 * a wrapper.
 */
import type { ComponentType } from 'react';

import type { CrashReportSettings, CrashUser } from './crashReports.types';
import { record } from './recorder';

export const startCrashReports = ({ enabled }: CrashReportSettings): void =>
  record('crashReports', 'start', enabled);

export const reportCrash = (error: Error): void => record('crashReports', 'report', error.message);

export const setCrashTag = (name: string, value: string): void =>
  record('crashReports', 'setTag', name, value);

export const setCrashUser = (user: CrashUser): void => record('crashReports', 'setUser', user);

export const withCrashReports = <P extends Record<string, unknown>>(Root: ComponentType<P>) => Root;
