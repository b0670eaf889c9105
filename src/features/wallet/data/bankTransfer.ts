import { PaymentEndpointEnum } from '#/services/endpoints/endpoints';
import { showable } from '#/services/http/answerShape';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { walletKeyFactory } from './walletKeyFactory';

/** An account of the operator, to which users send money for their wallets. */
export interface TenantBank {
  id: string;
  logoUrl?: string;
  bankName?: string;
  iban: string;
  accountHolderName?: string;
}

export const useBankListQuery = () =>
  useFetchByQuery<{ results: TenantBank[] }>({
    queryKey: walletKeyFactory.getBankList(),
    path: PaymentEndpointEnum.bankList,
    select: ({ data, ...body }) => ({
      ...body,
      data: { results: showable(data?.results, ['id', 'iban']) },
    }),
  });
