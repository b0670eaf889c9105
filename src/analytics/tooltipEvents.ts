/*
 * Makes the two tooltip events from one factory, which fixes the event's name and leaves the
 * channel, login state, text and page to each call.
 */
import type { Merchant } from '#/services/channel/merchant';

import { fullstoryEvent } from './fullstory';
import { prepareChannelInfoParamsForEvents } from './parameters/channel';

type TooltipEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  text: string,
  page?: string,
) => void;

/**
 * The text is set after the spread, so it would win over a channel field of the same key.
 */
const tooltipEvent =
  (name: string): TooltipEvent =>
  (merchant, isLoggedIn, text, page) =>
    fullstoryEvent(name, {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
      tooltip_content: text,
    });

export const viewTooltipEvent = tooltipEvent('view_tooltip');
export const closedTooltipEvent = tooltipEvent('tooltip_closed');
