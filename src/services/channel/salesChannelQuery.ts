import { useEffect } from 'react';

import { TenantEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery, readAnswer, useAnswer } from '#/services/http/answerQuery';
import { isListOfRecords } from '#/services/http/answerShape';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { SAME_FOR_ALL } from '#/services/query/renewAnswers';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { currentMerchant, type Merchant, MerchantType, useGetMerchant } from './merchant';
import type { SalesChannel } from './salesChannel';

export const MERCHANT_KEY = 'MERCHANT';
export const MERCHANT_GET_MERCHANT_KEY = 'MERCHANT_GET_MERCHANT_KEY';

export const merchantKeyFactory = {
  all: [MERCHANT_KEY],
  getMerchants: () => [MERCHANT_KEY, MERCHANT_GET_MERCHANT_KEY],
};

/** Without a channel nobody can order anything: such an answer is a failure, which the start lets people retry. */
const hasChannels = (data: unknown) => isListOfRecords(data) && data.length > 0;

/** The operator's channels. */
export const salesChannels = {
  ...answerQuery<SalesChannel[]>({
    needs: ['salesChannelId', 'salesChannelCode'],
    queryKey: merchantKeyFactory.getMerchants(),
    path: TenantEndpointEnum.merchant,
    accepts: hasChannels,
  }),
  meta: SAME_FOR_ALL,
};

/** The start-up fetches them; everybody else reads the answer. */
export function useMerchantQuery(enabled: boolean) {
  const query = useFetchByQuery({ ...salesChannels, enabled });
  const { data, isFetched } = query;

  useEffect(() => {
    if (isFetched) storeChannelIds(data ?? []);
  }, [isFetched, data]);

  return query;
}

function storeChannelIds(channels: SalesChannel[]) {
  const ids = { Delivery: '', Pickup: '', QR: '' };
  channels.forEach(({ salesChannelCode, salesChannelId }) => {
    ids[salesChannelCode] = salesChannelId;
  });
  setItemToStorage(StorageKeyEnum.SalesChannelIds, JSON.stringify(ids));
}

/**
 * The ids that requests name a channel by: that of the current channel, or of the page's own. There is none while
 * nothing is chosen; callers that need one in every state fall back to the delivery channel's.
 */
export function useSalesChannelId(own?: Merchant) {
  const current = useGetMerchant();
  return channelIds(own ?? current, useAnswer(salesChannels));
}

/** The same at the moment of a press, for parts that lists hold many of. */
export const readSalesChannelId = () =>
  channelIds(currentMerchant.read(), readAnswer(salesChannels));

function channelIds(merchant: Merchant, channels?: SalesChannel[]) {
  const idOf = (code: string) =>
    channels?.find(({ salesChannelCode }) => salesChannelCode === code)?.salesChannelId;

  return {
    salesChannelId: idOf(merchant),
    deliverySalesChannelId: idOf(MerchantType.Delivery) ?? '',
    pickupSalesChannelId: idOf(MerchantType.Pickup) ?? '',
    qrSalesChannelId: idOf(MerchantType.QR) ?? '',
  };
}
