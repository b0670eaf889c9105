import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import type { Merchant } from '#/services/channel/merchant';

import type { MyAddress } from './data/myAddresses';

export const locationPermissionEvent = (permission: string, system: string, page: string): void =>
  fullstoryEvent('location_permission', { system, permission, page });

export const headerAddressContentClickEvent = (
  page: string,
  merchant: Merchant,
  addresses: MyAddress[],
): void =>
  fullstoryEvent('header_address_content_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    address_added: addresses.length > 0,
  });
