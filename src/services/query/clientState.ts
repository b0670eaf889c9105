import { hashKey, type QueryKey } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

import { queryClient } from './queryClient';

export interface ClientState<T> {
  read: () => T;
  write: (value: T) => void;
  /** Starts from what stands there now, never from what a screen drew last. */
  change: (next: (now: T) => T) => void;
  /**
   * A hook: the value now, for a component that is drawn again when it changes. Its name has to begin with "use",
   * or the compiler takes it for a plain function and keeps its first answer.
   */
  useValue: () => T;
}

/**
 * State that the whole app shares. It lives in the query cache: it stays without readers, and a full clear
 * (sign-out, account deletion, the error page's retry) brings back the initial value.
 *
 * The initial value is one constant for all readers. The cache cannot store `undefined`: use null.
 */
export function clientState<T>(key: QueryKey, initial: T): ClientState<T> {
  queryClient.setQueryDefaults(key, { gcTime: Infinity, staleTime: Infinity });

  const read = () => queryClient.getQueryData<T>(key) ?? initial;
  const write = (value: T) => void queryClient.setQueryData<T>(key, value);
  const subscribe = subscriptionTo(key);
  return {
    read,
    write,
    change: (next) => write(next(read())),
    useValue: () => useSyncExternalStore(subscribe, read, read),
  };
}

/**
 * Tells when one entry of the cache changes. Other queries also report while components draw, and so do new readers of
 * this one: nobody may be told to draw again then.
 */
export function subscriptionTo(key: QueryKey) {
  const hash = hashKey(key);
  return (listener: () => void) =>
    queryClient.getQueryCache().subscribe(({ type, query }) => {
      if (query.queryHash === hash && !type.startsWith('observer')) listener();
    });
}
