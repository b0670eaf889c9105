import { AddressEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { addressKeyFactory } from './addressKeyFactory';

/** `nonTR`: telephone numbers of other countries are accepted. */
export const useGetAddressSettings = () =>
  useFetchByQuery<{ nonTR?: boolean }>({
    queryKey: addressKeyFactory.getSettings(),
    path: AddressEndpointEnum.settings,
  });
