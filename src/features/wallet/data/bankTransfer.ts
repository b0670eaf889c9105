import { PaymentEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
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

const banks = answerQuery<{ results: TenantBank[] }>({
  queryKey: walletKeyFactory.getBankList(),
  path: PaymentEndpointEnum.bankList,
});

export const useBankListQuery = () =>
  useFetchByQuery({
    ...banks,
    select: ({ data, ...body }) => ({
      ...body,
      data: { results: showable(data?.results, ['id', 'iban']) },
    }),
  });
