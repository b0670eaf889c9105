import { createContext, useContext } from 'react';

/**
 * Around the parts of a page that stays mounted beneath others, with whether it lies there now. Their queries ask for
 * nothing meanwhile. When the page is in front again, they ask for what has become old by then: the place may have
 * changed, or an order been placed.
 */
export const Rest = createContext<boolean | undefined>(undefined);

interface Options {
  enabled?: unknown;
  staleTime?: unknown;
}

/** Queries with a freshness of their own keep it. */
export function useRest({ staleTime }: Options) {
  const isResting = useContext(Rest);
  if (isResting === undefined || staleTime !== undefined) return undefined;
  // Only what is invalidated counts as old, so that coming back alone asks for nothing.
  const asked = { staleTime: Infinity, refetchOnMount: 'always' } as const;
  return isResting ? { ...asked, enabled: false } : asked;
}
