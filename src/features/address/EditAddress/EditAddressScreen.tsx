import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { QueryView } from '#/ui/Query/QueryView';
import { useScreen } from '#/ui/Screen/useScreen';

import { type UserAddress, useGetMyAddressQuery } from '../data/userAddress';
import { useFreshAddresses } from '../useFreshAddresses';
import { EditAddressForm } from './EditAddressForm';

/** Changes a saved address, deletes it, or sets its pin right. */
export function EditAddressScreen() {
  const { params } = useScreen<'EditAddress'>();
  const translate = useTranslate();
  const query = useGetMyAddressQuery();
  const isWaiting = useFreshAddresses();

  const saved = query.data?.find(({ id }) => id === params.addressId);
  // The page goes on showing an address that is deleted on it.
  const [last, setLast] = useState<UserAddress>();
  if (!isWaiting && saved && saved !== last) setLast(saved);

  return (
    <QueryView
      query={{
        ...query,
        isFetching: query.isLoading,
        data: saved ?? last ?? (query.data && null),
      }}
      empty={{
        icon: { source: 'home_empty' },
        title: translate('recentOrders.UserAddressNotFound'),
      }}
    >
      {(shown) => shown && <EditAddressForm address={shown} />}
    </QueryView>
  );
}
