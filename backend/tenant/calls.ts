import { call } from '../core/call';

const MERCHANT = 'mv/merchant/api/v1';

export const tenantCalls = [
  call('GET', `${MERCHANT}/server-status/getserverstatus`, 'anyone', ({ world }) => {
    return world.tenant.serverStatus;
  }),

  call('GET', `${MERCHANT}/v2/tenant/sales-channels`, 'guest', ({ world }) => {
    return world.tenant.salesChannels;
  }),

  call('GET', `${MERCHANT}/tenant/app-settings`, 'guest', ({ world }) => world.tenant.appSettings),
];
