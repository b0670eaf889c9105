import { focusManager, QueryClientProvider as Provider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';

import { onAppInView } from '#/platform/appActivity';

import { queryClient } from './queryClient';

// Queries that poll pause while the app is in the background. On phones the cache cannot see that itself.
focusManager.setEventListener(onAppInView);

export const QueryClientProvider = ({ children }: PropsWithChildren) => (
  <Provider client={queryClient}>{children}</Provider>
);
