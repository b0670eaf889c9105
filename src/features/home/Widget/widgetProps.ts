import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';

import type { RefreshTurn } from '../data/refreshTurn';

/** What every widget is given. */
export interface WidgetProps extends RefreshTurn {
  /** Of the screen's channel; absent while none is chosen. */
  salesChannelId?: string;
  merchant: Merchant;
  location?: Position;
}
