import { settle } from '#/services/http/answer';

import {
  deleteAddress,
  fetchSavedAddresses,
  useDeleteUserMyAddressMutation,
} from '../data/myAddresses';
import type { UserAddress } from '../data/userAddress';

/** Deletes an address. Where the answer got lost, it looks whether the address is still there. */
export function useDeleteAddress(id: UserAddress['id']): () => Promise<unknown> {
  const { mutateAsync: remove } = useDeleteUserMyAddressMutation(id);

  const findOut = async () => {
    const left = await fetchSavedAddresses();
    if (left.some((address) => address.id === id)) return undefined;
    deleteAddress(
      id,
      left.find(({ selected }) => selected),
    );
    return true;
  };
  return () => settle<unknown>(remove, findOut);
}
