import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { useVeil } from '#/ui/Loading/veil';

import { fetchBasket, useBasketQuery } from './data/basket';
import type { ChangeTerms } from './data/basketLine';
import type { Cart } from './data/cart';
import { useRecommendationQuery } from './data/recommendation';
import { clearSelectedOffers, useChosenOffers } from './data/selectedOffer';
import { viewCartEvent } from './events';
import { isWorthTelling, showBasketInfo } from './showBasketInfo';
import { useBasketChanges } from './useBasketChanges';
import { useSwitchCart } from './useSwitchCart';

/** The current channel's basket and all that can be done with it. */
export function useBasket() {
  const isInFront = useIsFocused();
  const channelIds = useSalesChannelId();
  const salesChannelId = channelIds.salesChannelId ?? channelIds.deliverySalesChannelId;
  const { location, addressTitle: address } = useAddress();
  const offers = useChosenOffers();

  const query = useBasketQuery(
    { channel: salesChannelId, isElServiceRequest: true, ...location, ...offers },
    isInFront,
  );
  const { data: cart, isFetching } = query;
  useVeil(isFetching);
  useResultsTold(query, isInFront);

  // Each look at the basket asks for them anew. What the checkout fetches doesn't.
  const suggestions = useRecommendationQuery(
    { channel: salesChannelId, userId: getItemFromStorage(StorageKeyEnum.UserId) },
    isFetching && isInFront,
  );

  const { reportView, reportVisit } = useViewReports(salesChannelId);
  const terms: ChangeTerms = {
    channel: salesChannelId,
    address,
    isElServiceRequest: true,
    ...offers,
  };
  const changes = useBasketChanges({
    terms,
    reportView,
    onDeleted: () => void suggestions.refetch(),
  });

  return {
    query,
    cart,
    channel: salesChannelId,
    store: cart?.cart?.items?.[0]?.storeInfo,
    storeId: cart?.cart?.items?.[0]?.storeId ?? '',
    suggestions: suggestions.data ?? [],
    refetch: () => void fetchBasket(salesChannelId),
    /** What was chosen for it counts no more, and pages beneath show what it costs without. */
    dropOffers: () => {
      clearSelectedOffers();
      if (offers.campaignId || offers.couponCode) {
        void fetchBasket(salesChannelId, { isElServiceRequest: false, ...location });
      }
    },
    reportVisit,
    ...changes,
    ...useSwitchCart(cart, terms),
  };
}

/**
 * Each answer is told, also one like the last. And also while the checkout is in front: nobody else says there that the
 * restaurant has closed. Above another restaurant's menu it would be taken for that one.
 */
function useResultsTold(query: ReturnType<typeof useBasketQuery>, isInFront: boolean) {
  const { data: cart, dataUpdatedAt, isFetching, isFetchedAfterMount } = query;
  const tellResult = useEffectEvent(() => {
    if (!isInFront && currentRouteName() !== 'Checkout') return;
    const result = cart?.responseResult;
    if (isWorthTelling(result)) showBasketInfo({ basketResponseResult: result });
  });
  useEffect(() => {
    if (isFetchedAfterMount && !isFetching) tellResult();
  }, [dataUpdatedAt, isFetching, isFetchedAfterMount]);
}

/** A visit is a view unless a change has been reported as one: only another number of lines or channel counts. */
function useViewReports(salesChannelId: string) {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const reported = useRef<string>(undefined);
  const nameOf = (answer: Cart) => `${salesChannelId} ${answer.cart?.items?.length ?? 0}`;
  const reportView = (answer: Cart) => {
    reported.current = nameOf(answer);
    viewCartEvent(merchant, answer, isLoggedIn);
  };
  return {
    reportView,
    reportVisit: (seen: Cart) => {
      if (reported.current !== nameOf(seen)) reportView(seen);
    },
  };
}
