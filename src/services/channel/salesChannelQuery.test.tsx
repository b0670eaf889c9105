import { act, waitFor } from '@testing-library/react';

import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { connectAsGuest } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { currentMerchant } from './merchant';
import { useMerchantQuery, useSalesChannelId } from './salesChannelQuery';

const storedIds = () => JSON.parse(getItemFromStorage(StorageKeyEnum.SalesChannelIds) ?? 'null');

it('gives the id of the current channel, and none while nothing is chosen', async () => {
  const { world } = connectAsGuest();
  world.tenant.salesChannels = world.tenant.salesChannels.filter(
    ({ salesChannelCode }) => salesChannelCode !== 'QR',
  );
  await answerOf(() => useMerchantQuery(true));

  const { result } = renderHookWithApp(useSalesChannelId);
  const known = { deliverySalesChannelId: '10', pickupSalesChannelId: '20', qrSalesChannelId: '' };
  expect(result.current).toEqual({ ...known, salesChannelId: undefined });

  act(() => currentMerchant.write('Pickup'));
  expect(result.current).toEqual({ ...known, salesChannelId: '20' });
  expect(storedIds()).toEqual({ Delivery: '10', Pickup: '20', QR: '' });
});

it.each([
  ['could not be fetched', { status: 500 }],
  ['are missing in the answer', { status: 200, body: {} }],
])('fails, and stores empty ids, when the channels %s', async (_, fault) => {
  const backend = connectAsGuest();
  backend.faults.add({ path: 'mv/merchant/api/v1/v2/tenant/sales-channels', ...fault });
  const { result } = renderHookWithApp(() => useMerchantQuery(true));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(storedIds()).toEqual({ Delivery: '', Pickup: '', QR: '' });
});
