import { useWhen } from '#/ui/Screen/useOnChange';

/** When a pulled screen has its widgets ask again: one after the other, in the order of the page. */
export interface RefreshTurn {
  widgetCode: number;
  isRefreshing: boolean;
  removePullToRefreshFromList: (code: number) => void;
}

/**
 * Asks again when it is the widget's turn, and hands the turn on in the same step: an answer that comes at once
 * would not be seen as a read under way. Without a query there is nothing to ask, and the turn goes on.
 */
export function useRefreshTurn(
  { widgetCode, isRefreshing, removePullToRefreshFromList }: RefreshTurn,
  query?: { refetch: (options: { cancelRefetch: boolean }) => Promise<unknown> },
): void {
  useWhen(isRefreshing, () => {
    void query?.refetch({ cancelRefetch: false });
    removePullToRefreshFromList(widgetCode);
  });
}
