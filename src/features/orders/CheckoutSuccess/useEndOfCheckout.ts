import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { fetchBasket } from '#/features/basket/data/basket';
import { campaignKeyFactory } from '#/features/campaigns/data/campaignKeyFactory';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { onBackKey } from '#/platform/backKey';
import { MerchantChannelEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';
import { removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import { isRepeatOrder } from '../data/isRepeatOrder';
import { orderKeyFactory } from '../data/orderKeyFactory';

/** Forgets what has led to the order, and lets nobody go back into the checkout. */
export function useEndOfCheckout(statusText: string | undefined): void {
  const merchant = useGetMerchant();
  const { salesChannelId } = useSalesChannelId();
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isInFront) return;
    isRepeatOrder.write(false);
    removeItemFromArray(StorageKeyEnum.DSRecommenderItems);
    clearSelectedOffers();
    return onBackKey(() => {
      if (CustomBottomSheet.getState()) CustomBottomSheet.hide();
      return true;
    });
  }, [isInFront]);

  const refreshLists = () =>
    [
      orderKeyFactory.getActiveOrders(MerchantChannelEnum[merchant]),
      orderKeyFactory.getActiveOrders(MerchantChannelEnum.Split),
      campaignKeyFactory.getCoupon(salesChannelId, [''], '', merchant),
    ].forEach((queryKey) => void refreshAfterChange({ queryKey }));

  // The order has emptied its basket before, and what people have added since may lie there by now.
  useOnOpen(refreshLists);

  // By the time an order has moved on, people may have begun a new basket in a restaurant above this page.
  const moveOn = useEffectEvent(() => {
    refreshLists();
    void fetchBasket(salesChannelId);
  });
  const last = useRef(statusText);
  useEffect(() => {
    if (last.current !== undefined && statusText !== last.current) moveOn();
    last.current = statusText;
  }, [statusText]);
}
