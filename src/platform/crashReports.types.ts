export interface CrashReportSettings {
  enabled: boolean;
  dsn: string;
  ignoreErrors: string[];
  /** Asked before a picture of the screen is attached. */
  mayShowScreen: () => boolean;
  /** Every text of a report passes through it: they hold the addresses of requests and links. */
  withoutSecrets: (text: string) => string;
}

/** Whom a crash happened to; null forgets the user. */
export type CrashUser = Record<string, string | undefined> | null;
