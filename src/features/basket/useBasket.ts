import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { useProfileQuery } from '#/features/auth/data/profile';
import {
  clearSelectedOffers,
  useSelectCampaignCode,
  useSelectCouponCode,
} from '#/features/campaigns/data/selectedOffer';
import {
  addToCartEvent,
  decreaseItemQuantityEvent,
  increaseItemQuantityEvent,
} from '#/features/restaurant/productEvents';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { optional } from '#/services/endpoints/apiPath';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { useAuthContext } from '#/services/session/auth.context';
import { getItemFromStorage, removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { behindVeil, useVeil } from '#/ui/Loading/veil';

import {
  changeInTurn,
  fetchBasket,
  readBasket,
  readLine,
  setBasketAndBasketSummaryQuery,
  useBasketQuery,
  useDeleteBasketMutation,
} from './data/basket';
import { useDeleteBasketItemMutation, useUpdateBasketItemMutation } from './data/basketLine';
import type { Cart, CartItem } from './data/cart';
import { expectedQuantity } from './data/expectedQuantity';
import { useRecommendationQuery } from './data/recommendation';
import { removeFromCartEvent, viewCartEvent } from './events';
import { errorMessageToast, showBasketInfo } from './showBasketInfo';
import { useSwitchCart } from './useSwitchCart';

const PAGE = 'Cart';

/** The veil stays this much longer than a line's call, in milliseconds, while the page draws the new basket. */
const AFTER_CALL = 300;

/** Nothing to tell of a basket that is only looked at. */
const IS_GONE: number[] = [Code.CartNotFound, Code.CartItemNotFound];

/** The current channel's basket and all that can be done with it. */
export function useBasket() {
  const isInFront = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId: channel } = useSalesChannelId();
  const { location, addressTitle: address } = useAddress();
  const { data: profile } = useProfileQuery(false);
  const offers = {
    campaignId: optional(useSelectCampaignCode() ?? undefined),
    couponCode: optional(useSelectCouponCode() ?? undefined),
  };

  const { mutateAsync: updateLine } = useUpdateBasketItemMutation();
  const { mutateAsync: deleteLine } = useDeleteBasketItemMutation();
  const { mutateAsync: emptyBasket } = useDeleteBasketMutation();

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
  // that the restaurant has closed.
  const tellResult = useEffectEvent(() => {
    const result = cart?.responseResult;
    if (result && !IS_GONE.includes(result.infoCode)) {
      showBasketInfo({ basketResponseResult: result });
    }
  });
  useEffect(() => {
    if (isFetchedAfterMount && !isFetching) tellResult();
  }, [dataUpdatedAt, isFetching, isFetchedAfterMount]);

  const reportedLines = useRef<number>(undefined);
  const reportView = (answer: Cart) => {
    reportedLines.current = countLines(answer);
    viewCartEvent(merchant, answer, isLoggedIn);
  };

  const changeLine = (change: () => Promise<void>) =>
    void behindVeil(async () => {
      await changeInTurn(change).catch(errorMessageToast);
      await new Promise((resolve) => setTimeout(resolve, AFTER_CALL));
    });

  /** What the answer says is told with the new basket, unless that has nothing more to say. */
  const keep = (answer: Cart) => {
    setBasketAndBasketSummaryQuery(channel, answer);
    const result = answer.responseResult;
    if (!result || IS_GONE.includes(result.infoCode)) errorMessageToast();
  };

  /** By one. The last unit goes with its line, and only when that is asked for. */
  const changeQuantity = (
    itemId: string,
    step: 1 | -1,
    report: (answer: Cart, line: CartItem) => void,
  ) =>
    changeLine(async () => {
      const line = readLine(channel, itemId);
      const quantity = (line?.quantity ?? 0) + step;
      if (!line || quantity < 1) return;
      const cartItem = { ...line, quantity };
      const body = {
        channel,
        address,
        itemId,
        isElServiceRequest: true,
        ...offers,
        cartItem,
      } as const;
      expectedQuantity.write({ itemId, quantity });
      // The number need not wait until the call has been made up, which takes slow phones longer than to draw it.
      await new Promise((resolve) => setTimeout(resolve));
      await updateLine(body)
        .then(({ data }) => {
          keep(data);
          report(data, line);
        })
        .finally(() => expectedQuantity.write(null));
    });

  const onPlusProduct = ({ itemId }: CartItem) =>
    changeQuantity(itemId, 1, (answer, line) => {
      const { productId, productName } = line;
      increaseItemQuantityEvent(merchant, isLoggedIn, PAGE, productId, productName);
      addToCartEvent(merchant, answer, isLoggedIn, line, 1, profile?.uid);
      reportView(answer);
    });

  const onMinusProduct = ({ itemId }: CartItem) =>
    changeQuantity(itemId, -1, (answer, line) => {
      const { productId, productName } = line;
      removeFromCartEvent(merchant, isLoggedIn, line);
      reportView(answer);
      decreaseItemQuantityEvent(merchant, isLoggedIn, PAGE, productId, productName);
    });

  const deleteProduct = (line: CartItem) =>
    changeLine(async () => {
      if (!readLine(channel, line.itemId)) return;
      const { data } = await deleteLine({
        channel,
        address,
        itemId: line.itemId,
        ...location,
        isElServiceRequest: true,
        ...offers,
      });
      removeFromCartEvent(merchant, isLoggedIn, line);
      reportView(data);
      removeItemFromArray(StorageKeyEnum.DSRecommenderItems, line.productId);
      keep(data);
      void suggestions.refetch();
    });

  const deleteAll = async () => {
    await changeInTurn(() => emptyBasket({ channel, ...location })).catch((error: unknown) => {
      // The answer may have got lost after the basket was emptied.
      if (readBasket(channel)?.cart?.items.length) throw error;
    });
    clearSelectedOffers();
    if (cart) reportView(cart);
  };

  return {
    query,
    cart,
    channel,
    store: cart?.cart?.items?.[0]?.storeInfo,
    storeId: cart?.cart?.items?.[0]?.storeId ?? '',
    suggestions: suggestions.data ?? [],
    refetch: () => void fetchBasket(channel),
    /** Somebody looks at the basket. Its changes have been reported, so only a new number of lines counts. */
    reportVisit: (seen: Cart) => {
      if (reportedLines.current !== countLines(seen)) reportView(seen);
    },
    onPlusProduct,
    onMinusProduct,
    deleteProduct,
    deleteAll,
    ...useSwitchCart(cart, offers),
  };
}

const countLines = ({ cart }: Cart) => (cart?.items ?? []).length;
