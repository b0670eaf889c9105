import { useEffect } from 'react';

import { fullstoryInfoLog } from '#/analytics/fullstory';
import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';
import { IsHeldBack } from '#/ui/Card/Card';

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
    return (
      Component && (
        <IsHeldBack key={`${code}${name}`} value={index >= drawnCount}>
          <Component
            widgetCode={code}
            salesChannelId={salesChannelId}
            merchant={merchant}
            location={location}
            isRefreshing={code === currentWidgetCode}
            removePullToRefreshFromList={removePullToRefreshFromList}
          />
        </IsHeldBack>
      )
    );
  });
}
