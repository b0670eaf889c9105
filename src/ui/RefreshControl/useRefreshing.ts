import { useState } from 'react';

/** For a page that is pulled: true from the pull until the refetch that it began has ended. */
export function useRefreshing(isRefetching: boolean) {
  const [refreshing, setRefreshing] = useState(false);
  const [seen, setSeen] = useState(isRefetching);
  if (seen !== isRefetching) {
    setSeen(isRefetching);
    if (!isRefetching) setRefreshing(false);
  }
  return [refreshing, () => setRefreshing(true)] as const;
}
