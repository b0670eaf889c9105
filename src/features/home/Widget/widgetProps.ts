import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';

/** When a pulled screen has its widgets ask again: one after the other, in the order of the page. */
export interface RefreshTurn {
  widgetCode: number;
  isRefreshing: boolean;
  removePullToRefreshFromList: (code: number) => void;
}

/** What every widget is given. */
export interface WidgetProps extends RefreshTurn {
  /** Of the screen's channel; absent while none is chosen. */
  salesChannelId?: string;
  merchant: Merchant;
  location?: Position;
}
