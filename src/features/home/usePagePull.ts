import { useState } from 'react';

export type PagePull = ReturnType<typeof usePagePull>;

interface Query {
  refetch: () => Promise<unknown>;
}

/** A page that is pulled down asks again itself, and so does each of its widgets. The pull ends when all have. */
export function usePagePull(queries: Query[]) {
  const [isAsking, setIsAsking] = useState(false);
  const [areWidgetsWaiting, setPullToRefreshingForWidget] = useState(false);

  const onRefresh = () => {
    setIsAsking(true);
    const answers = Promise.allSettled(queries.map(({ refetch }) => refetch()));
    return answers.then(() => setIsAsking(false));
  };

  return {
    isPullToRefreshing: isAsking || areWidgetsWaiting,
    setPullToRefreshingForWidget,
    onRefresh,
  };
}
