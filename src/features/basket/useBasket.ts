import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAddress } from '#/features/address/useAddress';
import {
  clearSelectedOffers,
  useSelectCampaignCode,
  useSelectCouponCode,
} from './data/selectedOffer';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { optional } from '#/services/endpoints/apiPath';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { getItemFromStorage, removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { behindVeil, useVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import {
  fetchBasket,
  readBasket,
  readLine,
  setBasketAndBasketSummaryQuery,
  useBasketQuery,
} from './data/basket';
import { useDeleteBasketItemMutation } from './data/basketLine';
import type { Cart, CartItem } from './data/cart';
import { changeInTurn, unlessDone } from './data/changes';
import { useEmptyBasket } from './data/emptyBasket';
import { useRecommendationQuery } from './data/recommendation';
import { readWantedQuantities } from './data/wantedQuantity';
import { removeFromCartEvent, viewCartEvent } from './events';
import { errorMessageToast, showBasketInfo } from './showBasketInfo';
import { useLineQuantity } from './useLineQuantity';
import { useSwitchCart } from './useSwitchCart';

/** The veil stays this much longer than a line's call, in milliseconds, while the page draws the new basket. */
const AFTER_CALL = 300;

/** Nothing to tell of a basket that is only looked at. */
const IS_GONE: number[] = [Code.CartNotFound, Code.CartItemNotFound];

/** The current channel's basket and all that can be done with it. */
export function useBasket() {
  const isInFront = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId();
  const channel = salesChannelId ?? deliverySalesChannelId;
  const { location, addressTitle: address } = useAddress();
  const offers = {
    campaignId: optional(useSelectCampaignCode() ?? undefined),
    couponCode: optional(useSelectCouponCode() ?? undefined),
  };

  const { mutateAsync: deleteLine } = useDeleteBasketItemMutation();
  const emptyBasket = useEmptyBasket();

  const query = useBasketQuery(
    {
      channel,
      isElServiceRequest: true,
      latitude: optional(location?.latitude),
      longitude: optional(location?.longitude),
      ...offers,
    },
    isInFront,
  );
  const { data: cart, dataUpdatedAt, isFetching, isFetchedAfterMount } = query;
  useVeil(isFetching);

  // Each look at the basket asks for them anew. What the checkout fetches doesn't.
  const suggestions = useRecommendationQuery(
    { channel, userId: getItemFromStorage(StorageKeyEnum.UserId) },
    isFetching && isInFront,
  );

  // Each answer is told, also one like the last. And also while the checkout is in front: nobody else says there
  // that the restaurant has closed. Above another restaurant's menu it would be taken for that one.
  const tellResult = useEffectEvent(() => {
    if (!isInFront && currentRouteName() !== 'Checkout') return;
    const result = cart?.responseResult;
    if (result && !IS_GONE.includes(result.infoCode)) {
      showBasketInfo({ basketResponseResult: result });
    }
  });
  useEffect(() => {
    if (isFetchedAfterMount && !isFetching) tellResult();
  }, [dataUpdatedAt, isFetching, isFetchedAfterMount]);

  const reported = useRef<string>(undefined);
  const nameOf = (answer: Cart | null) => `${channel} ${answer?.cart?.items?.length ?? 0}`;
  const reportView = (answer: Cart | null) => {
    reported.current = nameOf(answer);
    viewCartEvent(merchant, answer, isLoggedIn);
  };

  /** What the answer says is told with the new basket, unless that has nothing more to say. */
  const keep = (answer: Cart | null) => {
    if (!answer) return void fetchBasket(channel);
    setBasketAndBasketSummaryQuery(channel, answer);
    const result = answer.responseResult;
    if (!result || IS_GONE.includes(result.infoCode)) errorMessageToast();
  };

  const { onPlusProduct, onMinusProduct } = useLineQuantity({
    channel,
    address,
    offers,
    keep,
    reportView,
  });

  const deleteProduct = (line: CartItem) =>
    void behindVeil(async () => {
      Toast.hide();
      await changeInTurn(() => deleteNow(line)).catch(errorMessageToast);
      await new Promise((resolve) => setTimeout(resolve, AFTER_CALL));
    });

  const deleteNow = async (line: CartItem) => {
    if (!readLine(channel, line.itemId)) return;
    const { data } = await deleteLine({
      channel,
      address,
      itemId: line.itemId,
      ...location,
      isElServiceRequest: true,
      ...offers,
    }).catch(unlessDone(channel, () => !readLine(channel, line.itemId)));
    removeFromCartEvent(merchant, isLoggedIn, line);
    reportView(data);
    removeItemFromArray(StorageKeyEnum.DSRecommenderItems, line.productId);
    keep(data);
    void suggestions.refetch();
  };

  const deleteAll = async () => {
    await changeInTurn(() => emptyBasket({ channel, ...location }));
    clearSelectedOffers();
    if (cart) reportView(cart);
  };

  /**
   * Leads on with the basket as people want it: what they have pressed may still be on its way. If it doesn't arrive,
   * they stay and see what there is.
   */
  const onceTold = (leadOn: (basket: Cart | undefined) => void) => {
    const wanted = Object.entries(readWantedQuantities());
    if (wanted.length === 0) return leadOn(cart);
    void behindVeil(async (isStillHere) => {
      await changeInTurn(() => Promise.resolve());
      const isAsWanted = wanted.every(
        ([itemId, quantity]) => readLine(channel, itemId)?.quantity === quantity,
      );
      if (isStillHere() && isAsWanted) leadOn(readBasket(channel));
    });
  };

  return {
    query,
    cart,
    channel,
    store: cart?.cart?.items?.[0]?.storeInfo,
    storeId: cart?.cart?.items?.[0]?.storeId ?? '',
    suggestions: suggestions.data ?? [],
    refetch: () => void fetchBasket(channel),
    /** Somebody looks at the basket. Its changes have been reported: only another number of lines or channel counts. */
    reportVisit: (seen: Cart) => {
      if (reported.current !== nameOf(seen)) reportView(seen);
    },
    onPlusProduct,
    onMinusProduct,
    deleteProduct,
    deleteAll,
    onceTold,
    ...useSwitchCart(cart, offers),
  };
}
