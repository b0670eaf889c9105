import { act, waitFor } from '@testing-library/react';

import { CampaignChannelFilterEnum } from '#/services/enums/campaignEnums';
import { queryClient } from '#/services/query/queryClient';
import { connectAsUser } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import {
  useCampaignCountQuery,
  useGetCampaignProductMultiStoresQuery,
  useGetCustomerCampaignQuery,
} from './campaign';
import { campaignKeyFactory } from './campaignKeyFactory';
import { useGetAllCouponQuery } from './coupon';

const M = 'mv/merchant/api/v1';
const place = { latitude: 39.92, longitude: 32.85 };

it('loads campaigns ten by ten and sends the request as it stands', async () => {
  const backend = connectAsUser();
  const request = { ...place, campaignChannelFilter: 0, filterType: 3 as const };
  const { result } = renderHookWithApp(() => useGetCustomerCampaignQuery(request, true));
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(10));

  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  const ids = result.current.data?.pages.map(({ id }) => id);
  expect(ids?.length).toBeGreaterThan(10);
  expect(new Set(ids).size).toBe(ids?.length);
  expect(backend.sent.map(({ method, url, body }) => [method, url, body])).toEqual([
    ['POST', `${M}/customer-campaigns/filter?pageSize=10&pageNo=1`, request],
    ['POST', `${M}/customer-campaigns/filter?pageSize=10&pageNo=2`, request],
  ]);
});

it('finds campaigns by id, by code, by restaurant and by text', async () => {
  connectAsUser();
  const titles = async (request: Parameters<typeof useGetCustomerCampaignQuery>[0]) => {
    // Restaurants of one brand share a key: the former answer shows until the new one is there.
    queryClient.clear();
    const { pages } = await answerOf(() => useGetCustomerCampaignQuery(request, true));
    return pages.map(({ campaignInfo }) => campaignInfo?.headerName);
  };

  expect(await titles({ ids: ['101'] })).toEqual(['Burger Günleri']);
  expect(await titles({ filterType: 4, campaignIds: ['50104'] })).toEqual([
    'Üç Lahmacun, Ayranı Bizden',
  ]);
  expect(await titles({ searchText: 'PIZZADA' })).toEqual(['Pizzada 60 TL İndirim']);
  expect(
    await titles({
      brandStoreInfos: [{ brandId: 'horozlu', stores: [{ id: 'horozlu-kizilay' }] }],
      isStoreSpecific: true,
    }),
  ).toEqual(['Hafta Sonu Kahvaltısı']);
  expect(
    await titles({
      brandStoreInfos: [{ brandId: 'horozlu', stores: [{ id: 'horozlu-sinanpasa' }] }],
      isStoreSpecific: true,
    }),
  ).toEqual([]);
});

it('counts what the list would show', async () => {
  connectAsUser();
  const filter = { campaignChannelFilter: CampaignChannelFilterEnum.SplitQr };
  const { pages } = await answerOf(() => useGetCustomerCampaignQuery(filter, true));
  const count = await answerOf(() => useCampaignCountQuery({ ...filter, merchant: 'Split' }));
  expect(count).toBe(pages.length);
  expect(count).toBeGreaterThan(0);
});

it("gives the user's own coupons, and from the checkout only those that are named", async () => {
  connectAsUser();
  const codes = async (request: Parameters<typeof useGetAllCouponQuery>[0]) => {
    const fromPage = request.filterType === 4 ? 'Checkout' : 'Profile';
    const coupons = await answerOf(() => useGetAllCouponQuery(request, true, fromPage));
    return coupons.map(({ couponCode }) => couponCode);
  };

  expect(await codes({ filterType: 3, couponCodes: [] })).toEqual([
    'TOMBUL50',
    'HEPSI15',
    'GELAL25',
    'UZUNKUPON',
    'TATLI20',
  ]);
  expect(await codes({ filterType: 4, couponCodes: ['HEPSI15', 'HOSGELDIN'] })).toEqual([
    'HEPSI15',
  ]);
  expect(await codes({ filterType: 4, couponCodes: [] })).toEqual([]);
});

it('asks for products only once restaurants and a channel are known', async () => {
  const backend = connectAsUser();
  const productIds = ['citirhan-lahmacun'];
  const storeIds = ['citirhan-kizilay', 'citirhan-caferaga'];
  for (const request of [
    { productIds, storeIds: [], salesChannelId: '10' },
    { productIds, storeIds },
  ]) {
    const { result } = renderHookWithApp(() => useGetCampaignProductMultiStoresQuery(request));
    expect(result.current.fetchStatus).toBe('idle');
  }
  expect(backend.sent).toEqual([]);

  const { products } = await answerOf(() =>
    useGetCampaignProductMultiStoresQuery({ productIds, storeIds, salesChannelId: '20' }),
  );
  expect(products).toMatchObject([
    { productId: 'citirhan-lahmacun', storeId: 'citirhan-kizilay', price: 77 },
  ]);
});

it('keeps answers to different questions apart', () => {
  const { getCustomerCampaigns, getCampaignCount, getCoupon } = campaignKeyFactory;
  expect(getCustomerCampaigns('burger', 0, '10', 'menü', ['1', '2'], 3, '7', 'Split')).toEqual([
    'CAMPAIGNS',
    'CUSTOMER_CAMPAIGNS',
    'burger',
    '10',
    '0',
    'menü',
    '1,2',
    '3',
    '7',
    'Split',
  ]);
  expect(getCustomerCampaigns()).not.toEqual(getCustomerCampaigns(undefined, 0));
  expect(getCampaignCount('10')).not.toEqual(getCampaignCount('10', '', '', ''));
  expect(getCoupon('10', [''], '', 'Delivery')).toEqual(getCoupon('10', [], undefined, 'Delivery'));
});
