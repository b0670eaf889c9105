const ALL = 'APP_SETTINGS_ALL';

/** Where the app keeps its own state in the query cache. */
export const appKeyFactory = {
  all: [ALL],
  merchant: [ALL, 'GET_MERCHANT'],
  fullStoryEnabled: [ALL, 'FULLSTORY_ENABLED_KEY'],
  diagnosticData: [ALL, 'DIAGNOSTIC_DATA_KEY'],
} as const;
