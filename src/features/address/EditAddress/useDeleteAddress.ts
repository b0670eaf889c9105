import { isAxiosError } from 'axios';

import { deleteAddress, useDeleteUserMyAddressMutation } from '../data/myAddresses';
import { fetchSavedAddresses, type UserAddress } from '../data/userAddress';

/** Deletes an address. Where the answer got lost, it looks whether the address is still there. */
export function useDeleteAddress(id: UserAddress['id']): () => Promise<void> {
  const { mutateAsync: remove } = useDeleteUserMyAddressMutation(id);

  return async () => {
    try {
      await remove();
    } catch (error) {
      if (!isAxiosError(error) || error.response) throw error;
      const left = await fetchSavedAddresses();
      if (left.some((address) => address.id === id)) throw error;
      deleteAddress(
        id,
        left.find(({ selected }) => selected),
      );
    }
  };
}
