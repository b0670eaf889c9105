import { useEffect } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';
import { IsHeldBack } from '#/ui/Card/Card';
import { Boundary } from '#/ui/Screen/Boundary';

import { type RefreshTurn, useRefreshTurn } from '../data/refreshTurn';
import type { WidgetPage } from '../data/widgetPage';
import { useWidgetPullToRefresh } from './useWidgetPullToRefresh';
import { widgets } from './widgets';

interface WidgetListProps {
  /** Absent until it has arrived. */
  widgetData?: WidgetPage;
  salesChannelId?: string;
  merchant: Merchant;
  location?: Position;
  isPullToRefreshing?: boolean;
  setPullToRefreshingForWidget?: (isRefreshing: boolean) => void;
  /** How many are drawn, from the top. All of them ask for their content. */
  drawnCount?: number;
}

/** The widgets of a page, in the operator's order. Each hides itself while it has nothing to show. */
export function Widget({
  widgetData,
  salesChannelId,
  merchant,
  location,
  drawnCount = Infinity,
  ...pull
}: WidgetListProps) {
  const { currentWidgetCode, removePullToRefreshFromList } = useWidgetPullToRefresh({
    widgetData,
    ...pull,
  });

  const names = widgetData && JSON.stringify(widgetData.widgets?.map(({ name }) => name));
  useEffect(() => {
    if (names) fullstoryInfoLog(`Widget Names: ${names} - Merchant: ${merchant}`);
  }, [names, merchant]);

  return widgetData?.widgets?.map(({ code, name }, index) => {
    const Component = widgets[code];
    const turn: RefreshTurn = {
      widgetCode: code,
      isRefreshing: code === currentWidgetCode,
      removePullToRefreshFromList,
    };
    return (
      Component && (
        <IsHeldBack key={`${code}${name}`} value={index >= drawnCount}>
          <Boundary fallback={(retry) => <Failed {...turn} retry={retry} />}>
            <Component
              {...turn}
              salesChannelId={salesChannelId}
              merchant={merchant}
              location={location}
            />
          </Boundary>
        </IsHeldBack>
      )
    );
  });
}

/** In the place of a widget that can't be drawn: the page does without, and tries again when it is pulled. */
function Failed({ retry, ...turn }: RefreshTurn & { retry: () => Promise<void> }) {
  useRefreshTurn(turn, { refetch: retry });
  return null;
}
