export interface CrashReportSettings {
  enabled: boolean;
  dsn: string;
  ignoreErrors: string[];
  /** Asked before a picture of the screen is attached. */
  mayShowScreen: () => boolean;
}

/** Whom a crash happened to; null forgets the user. */
export type CrashUser = Record<string, string | undefined> | null;
