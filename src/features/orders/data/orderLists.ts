import { filterFields, joinPath, withQuery } from '#/services/endpoints/apiPath';
import { OrderEndpointEnum } from '#/services/endpoints/endpoints';
import type { OrderParameterType } from '#/services/enums/orderEnums';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByInfinityQuery } from '#/services/http/useFetchByInfinityQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { Order } from './order';
import { orderKeyFactory } from './orderKeyFactory';

interface OrderListParams {
  /** A value of `MerchantChannelEnum`. */
  channel: string | undefined;
  orderParameterType: OrderParameterType;
  pageSize: number;
  enabled: boolean;
}

type OrderPageParams = OrderListParams & { pageNo: number };

/** Finished orders, more of them as the user scrolls. */
export const usePreviousOrdersInfiniteScrollQuery = ({
  params: { channel, orderParameterType, pageSize, enabled },
}: {
  params: OrderListParams;
}) =>
  useFetchByInfinityQuery<Order>({
    queryKey: orderKeyFactory.getPreviousOrdersInfiniteScroll(channel),
    path: withQuery(OrderEndpointEnum.orders, { channel, orderParameterType, pageSize }),
    enabled,
    refetchOnMount: 'always',
    getNextPageParam: nextPage,
  });

/** An answer that doesn't say where it stands may have more behind it, unless it is empty. */
const nextPage = ({ data, pagination }: ApiResponse, pages: unknown[]) => {
  const isEmpty = !Array.isArray(data) || data.length === 0;
  const isLast = pagination ? pagination.pageNo >= pagination.totalPageCount : isEmpty;
  return isLast ? undefined : pages.length + 1;
};

/** One page of finished orders. Null: the user has none. */
export const usePreviousOrdersQuery = ({ params }: { params: OrderPageParams }) =>
  useFetchByQuery<Order[] | null>({
    queryKey: orderKeyFactory.getPreviousOrders(params.channel),
    path: pagePath(params),
    enabled: params.enabled,
  });

/** One page of running orders. Widget and list share an entry, whatever their page sizes. */
export const useActiveOrderQuery = ({ params }: { params: OrderPageParams }) =>
  useFetchByQuery<Order[] | null>({
    queryKey: orderKeyFactory.getActiveOrders(params.channel),
    path: pagePath(params),
    enabled: params.enabled,
  });

const pagePath = ({ channel, orderParameterType, pageNo, pageSize }: OrderPageParams) =>
  withQuery(OrderEndpointEnum.orders, { channel, orderParameterType, pageNo, pageSize });

/** The user's last order at a restaurant. Null: there is none. */
export function useLastOrderQuery(
  storeId: string | undefined,
  filters: Parameters<typeof filterFields>[0],
  enabled = true,
) {
  const path = withQuery(
    joinPath(OrderEndpointEnum.lastOrder, storeId ?? ''),
    filterFields(filters),
  );
  return useFetchByQuery<Order | null>({
    queryKey: orderKeyFactory.getLastOrder(storeId, path),
    path,
    enabled,
  });
}
