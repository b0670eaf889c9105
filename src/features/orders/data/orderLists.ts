import type { ChannelNumbers } from '#/services/channel/merchant';
import { filterFields, joinPath, withQuery } from '#/services/endpoints/apiPath';
import { OrderEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { OrderParameterType } from '#/services/enums/orderEnums';
import type { ApiResponse } from '#/services/http/apiResponse';
import { send } from '#/services/http/httpClient';
import { useFetchByInfinityQuery } from '#/services/http/useFetchByInfinityQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { Order } from './order';
import { orderKeyFactory } from './orderKeyFactory';

interface OrderListParams {
  channel: ChannelNumbers;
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

const pagePath = ({
  channel,
  orderParameterType,
  pageNo,
  pageSize,
}: Omit<OrderPageParams, 'enabled'>) =>
  withQuery(OrderEndpointEnum.orders, { channel, orderParameterType, pageNo, pageSize });

/** A channel's latest orders, running and finished ones, as the back end has them now. */
export async function fetchLatestOrders(channelNumbers: ChannelNumbers): Promise<Order[]> {
  const ask = (orderParameterType: OrderParameterType) => {
    const url = pagePath({ channel: channelNumbers, orderParameterType, pageNo: 1, pageSize: 10 });
    return send<Order[] | null>({ method: RequestMethodEnum.GET, url });
  };
  const types = [OrderParameterType.Active, OrderParameterType.Last];
  return (await Promise.all(types.map(ask))).flatMap(({ data }) => data ?? []);
}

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
