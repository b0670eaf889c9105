import { useEffect, useEffectEvent } from 'react';

import type { RefreshTurn } from '#/features/home/Widget/widgetProps';

/**
 * Asks again when it is the widget's turn, and hands the turn on in the same step: an answer that comes at once
 * would not be seen as a read under way. Without a query there is nothing to ask, and the turn goes on.
 */
export function useRefreshTurn(
  { widgetCode, isRefreshing, removePullToRefreshFromList }: RefreshTurn,
  query?: { refetch: (options: { cancelRefetch: boolean }) => Promise<unknown> },
): void {
  const takeTurn = useEffectEvent(() => {
    void query?.refetch({ cancelRefetch: false });
    removePullToRefreshFromList(widgetCode);
  });

  useEffect(() => {
    if (isRefreshing) takeTurn();
  }, [isRefreshing]);
}
