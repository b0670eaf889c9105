import { focusManager, QueryClientProvider as Provider } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect } from 'react';

import { onAppInView } from '#/platform/appActivity';
import { onConnectionBack } from '#/platform/connection';

import { queryClient } from './queryClient';

// Queries that poll pause while the app is in the background. On phones the cache cannot see that itself.
focusManager.setEventListener(onAppInView);

export function QueryClientProvider({ children }: PropsWithChildren) {
  useEffect(() => onConnectionBack(askForMissing), []);
  return <Provider client={queryClient}>{children}</Provider>;
}

/** The connection may be all that was missing. What is known already is for its page to refresh. */
const askForMissing = () =>
  void queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.data === undefined && state.status === 'error',
  });
