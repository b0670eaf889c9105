import { QueryClient } from '@tanstack/react-query';
import { isCancel } from 'axios';

/** A failure is for people to see. Only what a sign-in has called off is asked again, for whoever has signed in. */
export const RETRIES = {
  retry: (_failures: number, error: Error) => isCancel(error),
  retryDelay: 0,
};

/**
 * The app's one cache: what the back end answered, and the client state that screens share.
 *
 * Requests fail while the phone is offline instead of waiting for a connection, since the start-up waits
 * for them behind its splash. Phones have no window focus to refetch on.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      ...RETRIES,
    },
    mutations: { networkMode: 'always' },
  },
});
