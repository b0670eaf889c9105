import { useState } from 'react';

import { useOnChange } from '#/ui/Screen/useOnChange';

import type { WidgetPage } from '../data/widgetPage';
import { widgets } from './widgets';

interface PullToRefresh {
  widgetData?: WidgetPage;
  /** From the moment at which somebody pulls until the screen has ended the pull. */
  isPullToRefreshing?: boolean;
  /** Tells the screen whether any widget is still to have its turn. */
  setPullToRefreshingForWidget?: (isRefreshing: boolean) => void;
}

/** Gives the widgets of a pulled screen their turns to ask again, each once for a pull. */
export function useWidgetPullToRefresh({
  widgetData,
  isPullToRefreshing = false,
  setPullToRefreshingForWidget,
}: PullToRefresh) {
  const [wasPulled, setWasPulled] = useState(false);
  const [waiting, setWaiting] = useState<number[]>([]);

  // Whoever has left the page, or has no component, would keep the turn for ever.
  const present = (widgetData?.widgets ?? [])
    .map(({ code }) => code)
    .filter((code) => widgets[code]);
  const currentWidgetCode = waiting.find((code) => present.includes(code)) ?? null;
  const isRunning = currentWidgetCode !== null;

  if (isPullToRefreshing !== wasPulled) {
    setWasPulled(isPullToRefreshing);
    if (isPullToRefreshing && !isRunning) setWaiting(present);
  }

  useOnChange(isRunning, () => setPullToRefreshingForWidget?.(isRunning));

  const removePullToRefreshFromList = (code: number) =>
    setWaiting((codes) => codes.filter((one) => one !== code));

  return { currentWidgetCode, removePullToRefreshFromList };
}
