import { forgetRecorded, recorded } from '#/platform/recorder';
import { appKeyFactory } from '#/services/query/appKeyFactory';
import { queryClient } from '#/services/query/queryClient';

const sent = (service: string, operation: string) =>
  recorded(service, operation).map(({ values }) => values);

/** What an action reports to each service: names with their parameters. Session recording is on. */
export async function sentEvents(act: () => void) {
  queryClient.setQueryData(appKeyFactory.fullStoryEnabled, true);
  forgetRecorded();
  act();
  // The recording's switch is read once the caller's work is done.
  await new Promise((resolve) => setTimeout(resolve));
  return {
    recording: sent('sessionRecording', 'event'),
    analytics: sent('eventAnalytics', 'logEvent'),
    engagement: sent('engagement', 'tagEvent'),
  };
}
