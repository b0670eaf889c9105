import { act } from '@testing-library/react';

import { queryClient } from '#/services/query/queryClient';
import { renderHookWithApp } from '#test/render';

import type { Campaign } from '#/features/campaigns/data/campaign';
import {
  clearSelectedOffers,
  isSelectedCode,
  removeSelectedOffer,
  selectBestOffer,
  selectCampaign,
  selectCoupon,
  setIsOpenCampaignScreen,
  useIsOpenCampaignScreen,
  useSelectBestOfferCampaignCode,
  useSelectCampaignCode,
  useSelectCouponCode,
} from './selectedOffer';

const campaign = (code?: string): Campaign => ({ campaignInfo: { externalInfo: { id: code } } });

const watchCodes = () =>
  renderHookWithApp(() => [
    useSelectCampaignCode(),
    useSelectCouponCode(),
    useSelectBestOfferCampaignCode(),
  ]).result;

it('never holds a campaign and a coupon together', () => {
  const codes = watchCodes();
  act(() => selectCampaign(campaign('C')));
  expect(codes.current).toEqual(['C', null, null]);
  act(() => selectCoupon({ couponCode: 'K' }));
  expect(codes.current).toEqual([null, 'K', null]);
  act(() => selectBestOffer('B'));
  expect(codes.current).toEqual([null, 'K', null]);
  act(() => selectCampaign(campaign('C')));
  expect(codes.current).toEqual(['C', null, null]);
});

it('keeps the proposed offer when the applied one is removed', () => {
  const codes = watchCodes();
  act(() => selectBestOffer('B'));
  expect(codes.current).toEqual(['B', null, 'B']);
  act(removeSelectedOffer);
  expect(codes.current).toEqual([null, null, 'B']);
  act(clearSelectedOffers);
  expect(codes.current).toEqual([null, null, null]);
});

it('never takes a campaign without a code for the chosen one', () => {
  const codes = watchCodes();
  act(() => selectCampaign(campaign()));
  expect(codes.current).toEqual([null, null, null]);
  expect(isSelectedCode(null, undefined)).toBe(false);
  expect(isSelectedCode('', '')).toBe(false);
  expect(isSelectedCode('7', 7)).toBe(true);
});

it("remembers by channel that the campaigns were looked at, until the cache's end", () => {
  const { result } = renderHookWithApp(() => [
    useIsOpenCampaignScreen('Delivery'),
    useIsOpenCampaignScreen('Pickup'),
  ]);
  act(() => setIsOpenCampaignScreen(true, 'Delivery'));
  expect(result.current).toEqual([true, false]);
  act(() => queryClient.clear());
  expect(result.current).toEqual([false, false]);
});
